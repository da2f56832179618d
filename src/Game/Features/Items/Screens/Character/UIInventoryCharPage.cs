/*
 * Shows one character with its worn items, title, guild and values, all read from
 * InventoryCharacterTables. SetCharacterData comes first: it sets that record and then fills the
 * page section by section. While the page is open it listens to the event bus; a change of values
 * only raises a flag, and OnUpdate rewrites the texts in the next frame. On closing, a changed
 * look of the player's own character is carried over to the one in the world.
 */
using DB;
using DB.game;
using Engine.Text;
using Engine.UI;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>A character, what it wears, and its values: the player's own, or that of somebody else.</summary>
public partial class UIInventoryCharPage : UIWidget
{
    private const int LevelText = 150020;

    [Authored] private TextGraphic levelText = null!;
    [Authored] private TextGraphic nameText = null!;
    [Authored] private TextGraphic _guildName = null!;
    [Authored] private UI_DyeImage _guildEmblem = null!;
    [Authored] private Image vipInfo = null!;
    [Authored] protected Button btnNoTitle = null!;
    [Authored] protected Button btnTitle = null!;
    [Authored] private TextGraphic txtTitleName = null!;
    [Authored] private SceneObject titleNoti = null!;
    [Authored] private Button characterStatEquippedBtn = null!;
    [Authored] private Toggle equipToggle = null!;
    [Authored] private Toggle costumeToggle = null!;

    public enum InvenModeType
    {
        Equipment = 0,
        Costume = 1,
    }

    /// <summary>Whose character it is.</summary>
    public PCTables? InventoryCharacterTables { get; protected set; }

    /// <summary>0 before it is known whose character is shown.</summary>
    public CharacterUid characterUId => InventoryCharacterTables?.character_uid ?? 0;

    /// <summary>
    /// Compares ids, so the player's own tables count as own even when a caller passes them in as
    /// data.
    /// </summary>
    private bool IsOwn => characterUId == RecordHost.Player.character_uid;

    private static UIManager Screens => Global.UIManager;

    /// <param name="data">None for the player's own.</param>
    public virtual void SetCharacterData(PCTables? data)
    {
        var shown = InventoryCharacterTables = data ?? RecordHost.Player;
        // Must follow the assignment above, because IsOwn reads the tables. Null marks somebody
        // else's character, for which OnClose updates nothing in the world.
        _wornBefore = IsOwn ? LookOf(shown) : null;
        SetGuildData(GuildManager.Tables?.info.guild_name ?? "", GuildManager.Tables?.info.guild_mark ?? 0);
        RefreshTitle();
        // Called directly, with arguments it ignores, so that the mark fits this character before
        // any event arrives.
        ShowNews([]);
        ShowWorn();
        ShowGuardian(shown);
        equipToggle.SetForced(true);
        ShowFigure();
    }

    /// <param name="guild_name">Empty for who has no guild.</param>
    public void SetGuildData(string guild_name, int guild_mark)
    {
        var hasGuild = !string.IsNullOrEmpty(guild_name);
        _guildEmblem.Show(hasGuild);
        _guildName.Show(hasGuild);
        if (!hasGuild) return;
        GuildManager.SetGuildEmblem(_guildEmblem, guild_mark);
        _guildName.Text = Markup.Plain(guild_name);
    }

    public void RefreshTitle()
    {
        // 0 stands for no title, also when a lent one has run out. Just one of the two buttons
        // shows: 0 gives btnNoTitle, 12 gives btnTitle.
        var title = InventoryCharacterTables is { } shown && HasTitle(shown) ? shown.character.title_id : 0;
        btnTitle.Show(title > 0);
        btnNoTitle.Show(title <= 0);
        txtTitleName.Text = TitleTable.Map_.GetValueOrDefault((short)title).GetTitleColorName();
    }

    /// <summary>Shows what has changed against the earlier values of the worn items.</summary>
    public void ChangeStat(float[] preEquipItemOptValue) => RefreshInventory(preEquipItemOptValue);

    public void RefreshInventory(float[] changeValue)
    {
        // The open details may tell of an item as it was before the change, so they go first.
        // ShowWorn then takes new copies of the worn pieces, and the figure is dressed to match.
        OnItemDetailPopupClose();
        ShowWorn();
        ChangeParts();
    }

    public void OnModeChange(InvenModeType type)
    {
        var isCostume = type == InvenModeType.Costume;
        // The costume root alone tells which mode is on. Choosing the same mode again ends here
        // and leaves open item details alone.
        if (link_costumeSlotRoot.ActiveSelf == isCostume) return;
        link_equippedSlotRoot.SetActive(!isCostume);
        link_costumeSlotRoot.SetActive(isCostume);
        OnItemDetailPopupClose();
    }

    /// <summary>Opens all values of the character.</summary>
    public void OpenDetailInfo() => Screens.OpenUI<UICharacterStatInfoPopup>(false);

    private static void OpenTitles() =>
        Screens.OpenUI<UICharacterStatInfoPopup>(false)?.SetTab(UICharacterStatInfoPopup.CharacterInfoTabType.Title);

    public void OnTapClose() => Screens.CloseUI(this, false);

    public void OnItemDetailPopupClose() => Screens.CloseUI<UIItemDetailWidget>(false);

    /// <summary>The details of a worn item were closed.</summary>
    public void ReleaseSlot() { }

    public override void OnClose(bool RightNow)
    {
        base.OnClose(RightNow);
        // Whoever changed clothes here shows it in the world, too, also what was bettered meanwhile.
        if (_wornBefore is not null && IsOwn && _wornBefore != LookOf(RecordHost.Player) && OwnPlayer.Current is { } player)
        {
            player.UpdateEquipItemList(RecordHost.Player.equipment);
            player.UpdateCostume(RecordHost.Player.costume_equipment);
        }
        OnItemDetailPopupClose();
        Screens.CloseUI<UICharacterStatInfoPopup>(false);
    }

    public override void RestoreFromForceHidden()
    {
        // The worn pieces may have changed while the page was hidden, so the figure is dressed
        // again.
        base.RestoreFromForceHidden();
        ChangeParts();
    }

    public override void OnUpdate(float deltaTime)
    {
        // However many events came since the last frame, the texts are written once. ShowValues
        // lowers the flag itself.
        if (_hasNewValues) ShowValues();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        characterStatEquippedBtn.OnClick.Set(OpenDetailInfo);
        foreach (var button in (Button[])[btnTitle, btnNoTitle]) button.OnClick.Set(OpenTitles);
        equipToggle.OnValueChanged.Set(isOn => Choose(isOn, InvenModeType.Equipment));
        costumeToggle.OnValueChanged.Set(isOn => Choose(isOn, InvenModeType.Costume));
        // Undone in OnCloseComplete; without that pair the bus would go on calling a closed page.
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        Listen(false);
        base.OnCloseComplete();
    }

    private void Choose(bool isOn, InvenModeType type)
    {
        // The toggle that goes off reports as well; passing that on would switch back to the mode
        // just left.
        if (isOn) OnModeChange(type);
    }

    private void Listen(bool on)
    {
        // Subscribing and unsubscribing share this list, so an event added here is also dropped on
        // closing.
        var bus = Global.EventTriggerManager;
        bus.Hear(on, QXEventTriggerType.CharacterNotificationUpdate, ShowNews);
        bus.Hear(on, QXEventTriggerType.StatChanged, OnValuesChanged);
        // Whatever changes in the records: the level, the name, the power.
        bus.Hear(on, QXEventTriggerType.UpdateGoods, OnValuesChanged);
    }

    /// <summary>Others' titles are no news of the player's own.</summary>
    private void ShowNews(object[] args) => titleNoti.Show(IsOwn && GameNotificationManager.ShowNotification(GameNotificationType.CharacterNoti));

    private void OnValuesChanged(object[] args) => _hasNewValues = true;

    /// <summary>A title that was lent for a time is none once that is over.</summary>
    private static bool HasTitle(PCTables player)
    {
        var title = player.character.title_id;
        // Only titles lent for a period or a time are checked for their end; for others, or one
        // missing from the table, an id above 0 is enough. In the blocks below, title_id and
        // expire_date run in parallel: the same index belongs to the same title.
        if (TitleTable.Map_.GetValueOrDefault(title) is not { MaintainType: eTitleMaintainType.Period or eTitleMaintainType.Time }) return title > 0;
        foreach (var block in player.title)
            for (var i = 0; i < block.title_id.Length; i++)
                if (block.title_id[i] == title && block.expire_date[i] < NetworkDevice.Now) return false;
        // Also reached when no block lists the title, so a lent title without an entry counts as
        // held.
        return true;
    }

    /// <summary>
    /// Item 7 at level 3 and item 9 at level 0 give "7+3 9+0". A swapped piece, an enchantment or
    /// another order in the list makes the text differ, which is how OnClose notices a change.
    /// </summary>
    private static string LookOf(PCTables player) => string.Join(' ', player.equipment.Select(static piece => $"{piece.item_uid}+{piece.enchant_level}"));
}
