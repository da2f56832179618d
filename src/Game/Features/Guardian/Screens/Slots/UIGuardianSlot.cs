/*
 * Shows one guardian and reports presses on it. SetData keeps the record and paints picture,
 * level, enchant count and lock from it; the remaining setters only switch marks, which SetData
 * leaves as they were. A slot that is used again therefore needs its marks set after each filling.
 * A press hands the slot itself to onClickCallback, whose receiver reads guardianData from it.
 */
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>One guardian of a list. Filling it sets what belongs to the guardian; whoever owns the list sets the marks afterwards.</summary>
public sealed partial class UIGuardianSlot : UIComponent
{
    private const int LevelText = 150020, EnchantText = 700762;

    [Authored] private Image imgFrame = null!;
    [Authored] private Image imgQualityBg = null!;
    [Authored] private Image imgIcon = null!;
    [Authored] private TextGraphic txtLevel = null!;
    [Authored] private TextGraphic txtEnchantCount = null!;
    [Authored] private SceneObject objEquipped = null!;
    [Authored] private SceneObject objLock = null!;
    [Authored] private SceneObject objExploring = null!;
    [Authored] private SceneObject objSelected = null!;
    [Authored] private SceneObject objMainSelected = null!;
    [Authored] private SceneObject objSubSelected = null!;
    [Authored] private SceneObject objDimmed = null!;
    [Authored] private SceneObject objDotNotification = null!;
    [Authored] private SceneObject objSpecialEffect = null!;
    [Authored] private Button _button = null!;

    public Action<UIGuardianSlot>? onClickCallback { get; set; }

    public t_guardian? guardianData { get; private set; }

    public TBL.Guardian.Guardian? tblGuardian => guardianData?.tblGuardian;

    /// <summary>
    /// Default both for an empty slot and for a record without a uid, so IsEmpty can be true while
    /// a picture is shown.
    /// </summary>
    public GuardianUid guardianUid => guardianData?.guardian_uid ?? default;

    /// <summary>It shows nobody whom the player has.</summary>
    public bool IsEmpty => guardianUid == default;

    public eSlotState slotState { get; private set; }

    /// <param name="data">None forgets the guardian and leaves its picture.</param>
    public void SetData(t_guardian? data)
    {
        // Stored before the table check, so uid and IsEmpty follow even when the method stops
        // there and the old texts stay; the owner hides such a slot.
        guardianData = data;
        if (data?.tblGuardian is not { } row) return;
        var look = Goods.LookOf(row);
        look.Paint(imgIcon, imgQualityBg, imgFrame);
        SetLevel(data.level);
        // Passive levels 2, 0 and 3 count as 5.
        SetEnchantCount(data.passive_level.Sum(static level => level));
        objLock.Show(data.is_lock);
    }

    /// <summary>A guardian as everybody may get it.</summary>
    public void SetData(int id)
    {
        // The record gets no uid, so the slot still counts as empty. Level 1 is shown, and the
        // empty passive levels add up to 0, which hides the enchant count. An unknown id changes
        // nothing.
        if (TBL.Guardian.Guardian.Map_.ContainsKey(id)) SetData(new t_guardian { id = id, level = 1, passive_level = [] });
    }

    public void SetLevel(int level)
    {
        txtLevel.Show(level > 0);
        txtLevel.SetText(LevelText, level);
    }

    public void SetEnchantCount(int enchantCount)
    {
        txtEnchantCount.Show(enchantCount > 0);
        txtEnchantCount.SetText(EnchantText, enchantCount);
    }

    public void SetShowEquipdMark(bool isEquipped) => objEquipped.Show(isEquipped);

    public void SetShowExploringdMark(bool isExploring) => objExploring.Show(isExploring);

    public void SetShowSpecialEffect(bool showEffect) => objSpecialEffect.Show(showEffect);

    public void SetNotification(bool show) => objDotNotification.Show(show);

    public void SetDimmed(bool dimmed) => objDimmed.Show(dimmed);

    /// <summary>
    /// At most one of the three marks is on; eNone matches none and clears them all.
    /// </summary>
    public void SetSlotState(eSlotState state)
    {
        slotState = state;
        objMainSelected.Show(state == eSlotState.eMainItem);
        objSelected.Show(state == eSlotState.eSelectItem);
        objSubSelected.Show(state == eSlotState.eSubItem);
    }

    /// <summary>Whether it can be pressed.</summary>
    public void SetInteractable(bool onInteractable) => _button.Enabled = onInteractable;

    /// <summary>
    /// The callback is read at the moment of the press, so owners may replace it at any time, and
    /// null makes a press do nothing.
    /// </summary>
    protected override void OnCreated() => _button.OnClick.Set(() => onClickCallback?.Invoke(this));
}
