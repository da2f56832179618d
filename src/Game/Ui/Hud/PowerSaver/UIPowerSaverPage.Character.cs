/*
 * Writes the character's state onto the power saver page: place, experience, health, potions, bag,
 * death and the way of playing by itself. Each handler reads the present values anew instead of
 * keeping them, so it can be called at any time and in any order. Some lead on to others: health
 * also checks for death, and a new potion also renews its count. The two click handlers change
 * PotionSetting, refresh the page from it and then raise ChangeEnvironmentOption.
 */
using System.Globalization;
using DB;
using Engine.UI;
using TBL.PotionTable;
using UIExtension;

namespace Game;

// How the character fares.
public partial class UIPowerSaverPage
{
    /// <summary>
    /// Text ids for the potion button: the first is filled with the condition's AutomaticUse, the
    /// second stands when that is 0.
    /// </summary>
    private const int Below = 400080, Never = 400160;
    /// <summary>
    /// Shares of the bag's room from which its picture changes colour.
    /// </summary>
    private const float NearlyFull = 0.95f, Full = 0.98f;

    [Authored] private SceneObject deathImage = null!;
    [Authored] private TextGraphic locationText = null!;
    [Authored] private QXButton potionConditionBtn = null!;
    [Authored] private TextGraphic potionConditionBtnText = null!;
    [Authored] private QXButton potionBtn = null!;
    [Authored] private Image potionIcon = null!;
    [Authored] private TextGraphic potionCount = null!;
    [Authored] private Image invenImage = null!;
    [Authored] private TextGraphic invenCountText = null!;
    [Authored] private Image expGauge = null!;
    [Authored] private TextGraphic expText = null!;
    [Authored] private Image hpGauge = null!;
    [Authored] private TextGraphic hpText = null!;

    /// <summary>Shown while potions are drunk by themselves.</summary>
    [Authored] private SceneObject _autoEffectObj = null!;

    // One for each way of playing by itself.
    [Authored] private SceneObject autoBattleObj = null!;
    [Authored] private SceneObject autoQuestObj = null!;
    [Authored] private SceneObject autoCollectObj = null!;
    [Authored] private SceneObject manualSkillObj = null!;
    [Authored] private SceneObject autoSkillObj = null!;
    [Authored] private SceneObject autoMoveObj = null!;
    /// <summary>
    /// Used from NearlyFull on, and the next one from Full on; below both the picture is white.
    /// </summary>
    [Authored] private Color under5PercentInventoryImageColor = Color.White;
    [Authored] private Color under2PercentInventoryImageColor = Color.White;

    /// <summary>Its own: the shared ones go with the place that the character leaves.</summary>
    private Sprite? _potion;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>
    /// A world with a title above 0 is called by that text, any other by its name for the IngameID;
    /// if neither gives a text, the label is empty.
    /// </summary>
    public void OnLocationCheck() =>
        locationText.Text = (Ingame.World.Title is > 0 and var title ? TextExtension.GetText(title) : Ingame.World.NameOf(Ingame.IngameID)) ?? "";

    public void OnChangeExp()
    {
        var records = RecordHost.Player;
        // Without a character or experience record the gauge stands at 0.
        var ratio = records.character == null || records.exp == null ? 0 : ExpInfoWidget.RatioOf(records.class_type, records.character.level, records.exp.value);
        expGauge.FillAmount = ratio;
        expText.Text = ExpInfoWidget.PercentOf(ratio);
    }

    public void OnChangeHP()
    {
        if (OwnPlayer.Current is not { } player) return;
        var (health, most) = (player.Battle.HealthPoint, player.Battle.MaxHealthPoint);
        // The cast comes before the division, so that whole numbers still give a fraction: 250 of
        // 1000 fills 0.25 and reads "250 / 1,000". A maximum of 0 gives an empty gauge instead of
        // a division by zero.
        hpGauge.FillAmount = most > 0 ? (float)health / most : 0;
        hpText.Text = string.Create(CultureInfo.InvariantCulture, $"{health:N0} / {most:N0}");
        OnCheckDeath();
    }

    public void OnConditionChange()
    {
        // An index outside the table gives null, and the button and effect stay as they are.
        if (QuickPotionAutoUse.Array_.ElementAtOrDefault(PotionSetting.Condition) is not { } condition) return;
        potionConditionBtnText.Text = condition.AutomaticUse == 0 ? TextExtension.GetText(Never) : TextExtension.GetText(Below, condition.AutomaticUse);
        _autoEffectObj.SetActive(condition.AutomaticUse > 0);
    }

    public void OnPotionChange()
    {
        if (TBL.ItemTable.Item.Map_.TryGetValue(PotionSetting.GetEquipedPotionItemId(), out var item))
        {
            // The page owns this sprite, so the old one is destroyed before its field is
            // overwritten; otherwise each change of potion would leave one behind.
            if (_potion) EngineObject.Destroy(_potion);
            potionIcon.ShowSprite(_potion = Global.UIManager.GetIconSprite(item.IconName, false));
        }
        // Runs even when the item is not in the table, since the count needs only its id.
        OnChangePotionCount();
    }

    public void OnChangePotionCount()
    {
        var (potion, count) = (PotionSetting.GetEquipedPotionItemId(), 0);
        // One potion may lie in several stacks, so they are added up: stacks of 20 and 5 show 25,
        // and none shows 0.
        foreach (var item in RecordHost.Player.consume_inventory)
            if (item.item_id == potion) count += item.count;
        potionCount.Text = $"{count}";
    }

    public void OnInvenCountChange()
    {
        var records = RecordHost.Player;
        // Counts entries, not pieces: a stack of potions takes one place.
        var (used, room) = (records.inventory.Count + records.consume_inventory.Count, records.character.MaxInventoryCount);
        // The higher limit is tested first, because whatever passes it passes the lower one too.
        // With room for 200, the colour changes at 190 and again at 196.
        invenImage.Color = used >= room * Full ? under2PercentInventoryImageColor : used >= room * NearlyFull ? under5PercentInventoryImageColor : Color.White;
        invenCountText.Text = $"{used} / {room}";
    }

    /// <summary>
    /// Without a player the pattern fails and the death image is hidden.
    /// </summary>
    public void OnCheckDeath() => OnDeath(OwnPlayer.Current is { Battle.IsDeathState: true });

    public void OnDeath(bool isDeath) => deathImage.SetActive(isDeath);

    /// <summary>
    /// Ignores its argument and asks the managers instead. Each sign is set on its own, so the one
    /// for gathering follows IsAutoCollect in whatever mode.
    /// </summary>
    public void OnPlayeAutoMoveChanged(object[] evt)
    {
        var mode = Ingame.AutoBattleMode;
        // Who gathers walks as if to a quest.
        var isGathering = Global.AutoInteractManager.IsAutoCollect;
        autoBattleObj.SetActive(mode == eAutoModeType.None);
        manualSkillObj.SetActive(mode == eAutoModeType.ManualSkill);
        autoSkillObj.SetActive(mode == eAutoModeType.AutoSkill);
        autoMoveObj.SetActive(mode == eAutoModeType.AutoMove);
        autoQuestObj.SetActive(mode == eAutoModeType.AutoQuest && !isGathering);
        autoCollectObj.SetActive(isGathering);
    }

    public void OnClickAutoUse()
    {
        // An empty table would make the remainder below divide by zero.
        if (QuickPotionAutoUse.Array_.Length == 0) return;
        // Goes on to the next condition and from the last back to the first: of 4, 3 is followed
        // by 0. It must be stored before OnConditionChange, which reads it back.
        PotionSetting.Condition = (PotionSetting.Condition + 1) % QuickPotionAutoUse.Array_.Length;
        OnConditionChange();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
    }

    /// <summary>The next one that the character has with it.</summary>
    public void OnClickPotion()
    {
        var (potions, bag) = (QuickPotion.Array_, RecordHost.Player.consume_inventory);
        // Steps start at 1 and end before the full round, so the present potion is not tried
        // again: from place 2 of 4 it looks at 3, 0 and 1. If the bag holds none of these, nothing
        // changes and no event is raised.
        for (var step = 1; step < potions.Length; step++)
        {
            var place = (PotionSetting.Potion + step) % potions.Length;
            if (!bag.Exists(item => item.item_id == potions[place].ItemID)) continue;
            PotionSetting.Potion = place;
            OnPotionChange();
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
            return;
        }
    }
}
