/*
 * Shows one dungeon in the selection popup and passes taps on it back to that popup. Init stores
 * the popup and the entry and fills in what does not depend on the difficulty; UpdateUI does the
 * rest and can be called again for another difficulty.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A dungeon among those that can be chosen.</summary>
public sealed partial class UIDungeonBossContainer : UIComponent
{
    [Authored] private TextGraphic _txtAreaName = null!;
    [Authored] private TextGraphic _txtBossName = null!;
    [Authored] private Button _button = null!;
    [Authored] private Image _imgBoss = null!;

    /// <summary>The first victory still brings more.</summary>
    [Authored] private SceneObject _goFirstClearRewardPanel = null!;
    [Authored] private SceneObject _goLevelCondition = null!;
    [Authored] private SceneObject _goNewOpen = null!;
    [Authored] private SceneObject _goSelectedImage = null!;
    [Authored] private SceneObject heroModeActiveObject = null!;
    [Authored] private Color _colorLockBossImg = Palette.Quiet;

    private readonly MonsterDanger _danger = new();
    private UISelectDungeonPopup _popup = null!;
    /// <summary>
    /// The difficulty last shown, kept for UpdateOpenStatus; -1 until UpdateUI has run with an
    /// entry.
    /// </summary>
    private int _levelType = -1;

    public DungeonEntry? info { get; private set; }

    /// <summary>
    /// The choice is held only in the active state of the marking object, so there is no second
    /// value to keep in step.
    /// </summary>
    public bool selected
    {
        get => _goSelectedImage.ActiveSelf;
        set => _goSelectedImage.SetActive(value);
    }

    public void Init(UISelectDungeonPopup popup, DungeonEntry dungeon_info, int level)
    {
        (_popup, info) = (popup, dungeon_info);
        var dungeon = dungeon_info.tblInfo!;
        _imgBoss.ShowSprite(Global.UIManager.GetIconSprite(dungeon.WorldImageName, true));
        _txtAreaName.SetText(dungeon.Title);
        _button.OnClick.Set(OnClick_BossContainer);
        UpdateUI(level);
    }

    public void UpdateUI(int level)
    {
        if (info is not { } entry) return;
        // Earlier victories and the raid's daily entries are not asked here, so a raid whose
        // entries are used up still appears open.
        var isOpen = entry.IsLevelCondition(level) && entry.IsQuestCondition(level) && entry.IsItemLevelCondition(level);
        _goLevelCondition.SetActive(!isOpen);
        _goFirstClearRewardPanel.SetActive(isOpen && !entry.is_first_reward);
        _imgBoss.Color = isOpen ? Color.White : _colorLockBossImg;
        heroModeActiveObject.SetActive(level == 1);
        _danger.ShowBoss(_txtBossName, entry.tblInfo!, level);
        // Must be stored before UpdateOpenStatus, which looks up the status for this difficulty.
        _levelType = level;
        UpdateOpenStatus();
    }

    /// <summary>
    /// Renews only the mark for newly opened dungeons; without an entry the mark is hidden.
    /// </summary>
    public void UpdateOpenStatus() => _goNewOpen.SetActive(info is { } entry && ContentsOpenManager.GetDungeonOpenStatus(entry.dungeonID, _levelType) == ContentsOpenStatus.NewOpen);

    public void OnClick_BossContainer() => _popup.OnTapBossContainer(info);
}
