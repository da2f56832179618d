/*
 * Shows the reward of one step of the style ladder: its title and stats, the points held against
 * those needed, and the gift that comes with it. SetData opens the popup and runs ShowTitle,
 * ShowPoints and ShowGift. ShowGift picks one of three displays for the gift, the player's figure,
 * the guardian or a plain slot, and hides the others.
 */
using System.Globalization;
using System.Numerics;
using DB;
using Engine.UI;
using TBL.Costume;
using TBL.ItemTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>
/// What a step of the ladder gives: the title with its values, and something beside it. What the player can wear is shown on his character, a
/// guardian on its stage, and everything else as a thing.
/// </summary>
public sealed partial class UIDictionaryCostumeRewardPopup : UIComponent
{
    /// <summary>
    /// Half a turn about the vertical axis, added for things worn on the back, which would
    /// otherwise be hidden by the figure.
    /// </summary>
    private static readonly Vector3 s_fromBehind = new(0, 180, 0);

    [Authored] private Button popupBackGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private TextGraphic _titleText = null!;
    [Authored] private TextGraphic _currentStylePointText = null!;
    [Authored] private TextGraphic _requireStylePointText = null!;
    [Authored] private Image _stylePointGauge = null!;
    [Authored] private Transform _stats = null!;

    /// <summary>Holds what comes with the title.</summary>
    [Authored] private SceneObject _itemInfo = null!;
    [Authored] private TextGraphic _itemName = null!;
    [Authored] private RewardItemSlot _rewardItemSlot = null!;
    [Authored] private FigureStage _figure = null!;
    [Authored] private Vector2 _figureOffset;
    [Authored] private Vector3 modelSlotRotation;
    [Authored] private GuardianView _guardian = null!;
    [Authored] private Vector3 guardianModelOffset;

    public void SetData(StyleLevelInfo styleLevelInfo_, int stylePoint_)
    {
        this.Show(true);
        foreach (var button in (Button[])[popupBackGround, _closeButton]) button.OnClick.Set(OnClose);
        ShowTitle(styleLevelInfo_);
        ShowPoints(styleLevelInfo_.MinExp, stylePoint_);
        ShowGift(StyleRules.GiftOf(styleLevelInfo_, RecordHost.Player.class_type));
    }

    public void OnClose() => this.Show(false);

    /// <summary>
    /// Tries the costumes first and then the equipment. In either table the thing needs a part name
    /// and must be for the player's class or for None; an id that fails in one table can still pass
    /// in the other.
    /// </summary>
    private static bool IsWorn(int item) => RecordHost.Player.class_type is var wearer
        && (Costume.Map_.TryGetValue(item, out var costume) && costume.PartName.Length > 0 && (costume.EquipClassType == wearer || costume.EquipClassType == eCharacterClassType.None)
            || EquipItem.Map_.TryGetValue(item, out var piece) && piece.PartName.Length > 0 && (piece.EquipClassType == wearer || piece.EquipClassType == eCharacterClassType.None));

    private static bool IsOnBack(int item) => Item.Map_.GetValueOrDefault(item)?.InventoryType == eInvenItemType.CostumeBack;

    private void ShowTitle(StyleLevelInfo step)
    {
        var title = StyleRules.TitleOf(step);
        // A step without a title leaves the earlier heading in place, while the stat rows below
        // come out empty.
        if (title is not null) _titleText.SetText(title.Title);
        using var rows = new PooledRows<UICharacterStat>(_stats);
        foreach (var (type, value) in title?.StatType.Zip(title.StatValue) ?? []) rows.Next().SetStat(type, value);
    }

    private void ShowPoints(int needed, int held)
    {
        _currentStylePointText.Text = held.ToString("n0", CultureInfo.InvariantCulture);
        _currentStylePointText.Color = held < needed ? Palette.Text : Palette.Good;
        _requireStylePointText.Text = needed.ToString("n0", CultureInfo.InvariantCulture);
        // Holding 30 of 120 points fills a quarter. A step that needs 0 points counts as full,
        // which avoids the division by zero.
        _stylePointGauge.FillAmount = needed > 0 ? (float)held / needed : 1;
    }

    private void ShowGift(RewardPart gift)
    {
        var isGuardian = gift.Kind == RewardKind.Guardian && gift.Count > 0;
        // Leaves guardians out, so that at most one of figure, guardian and slot is shown.
        var isWorn = gift.Count > 0 && !isGuardian && IsWorn(gift.Id);
        _itemInfo.Show(gift.Count > 0);
        _figure.Show(isWorn);
        _guardian.Show(isGuardian);
        _rewardItemSlot.Show(gift.Count > 0 && !isWorn && !isGuardian);
        // Comes after the displays are switched, so that a step without a gift hides what the last
        // one showed. GiftOf gives the default part, with a count of 0, in that case.
        if (gift.Count == 0) return;
        if (isWorn) _figure.Try(RecordHost.Player, gift.Id, _figureOffset, modelSlotRotation + (IsOnBack(gift.Id) ? s_fromBehind : default));
        else if (isGuardian) _guardian.SetGuardian(gift.Id, guardianModelOffset);
        else _rewardItemSlot.Show(gift);
        // Guardians have a table of their own and are expected to be in it; a thing without an
        // item entry gets the text number 0.
        var name = isGuardian ? TBL.Guardian.Guardian.Map_[gift.Id].Name : Item.Map_.GetValueOrDefault(gift.Id)?.Name ?? 0;
        _itemName.SetText(name);
    }
}
