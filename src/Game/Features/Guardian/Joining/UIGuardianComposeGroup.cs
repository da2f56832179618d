/*
 * Holds guardians in slots and finds the random group to which their summed quality leads.
 * AddGuardian, RemoveGuardian and Clear all go through Fill, which sets the slot, its lights and
 * the dirty mark; OnLateFrame then works the result out once, however many slots have changed.
 * Gather moves the slots to the middle, and the next Fill of a slot returns it to the place
 * recorded in OnCreated.
 */
using System.Numerics;
using DB.game;
using Engine.Tweens;
using Engine.UI;
using OutGame;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Four places for guardians that are to join, around what they may become.</summary>
public sealed partial class UIGuardianComposeGroup : UIComponent
{
    public const int Places = 4;
    private const float GatherSeconds = 0.8f;

    [Authored] private UIGuardianSlot[] _guardianSlotList = [];

    /// <summary>The light of each place.</summary>
    [Authored] private LightBurst[] _objFxSlotOnList = [];

    /// <summary>Shines when all four are there.</summary>
    [Authored] private LightBurst _objWhole = null!;

    /// <summary>In the colour of the lowest grade that may come of it.</summary>
    [Authored] private Image _imgResultFrame = null!;

    /// <summary>Where the slots stand, which leave their places when the guardians join.</summary>
    private Vector2[] _places = [];
    private bool _dirty = true;

    public Action<UIGuardianSlot>? onClickSlotCallback { get; set; }

    public int count { get; private set; }

    /// <summary>What may come of the guardians that are in it; 0 for an empty group.</summary>
    public int guardianRandomGroupId { get; private set; }

    public int emptyCount
    {
        get
        {
            var empty = 0;
            foreach (var slot in _guardianSlotList)
                if (!IsFilled(slot)) empty++;
            return empty;
        }
    }

    public IEnumerable<t_guardian> Guardians => _guardianSlotList.Where(IsFilled).Select(static slot => slot.guardianData!);

    public bool AddGuardian(t_guardian guardian)
    {
        // The first empty slot is taken and nobody is shifted: after the second of three leaves,
        // the next to come stands second.
        var index = Array.FindIndex(_guardianSlotList, static slot => !IsFilled(slot));
        if (index < 0) return false;
        Fill(index, guardian);
        count++;
        return true;
    }

    public void RemoveGuardian(GuardianUid uid)
    {
        var index = Array.FindIndex(_guardianSlotList, slot => IsFilled(slot) && slot.guardianUid == uid);
        if (index < 0) return;
        Fill(index, null);
        count = Math.Max(0, count - 1);
    }

    public void Clear()
    {
        // Empty slots are filled with null too, so that each one also gets its place back after
        // Gather.
        for (var i = 0; i < _guardianSlotList.Length; i++) Fill(i, null);
        count = 0;
    }

    /// <summary>Four of them come together; the places are empty when the player sees them again.</summary>
    public void Gather()
    {
        if (emptyCount > 0) return;
        foreach (var slot in _guardianSlotList) TweenAnchoredPosition.Begin(slot.Rect, GatherSeconds, Vector2.Zero).Ease = Ease.InBack;
    }

    /// <summary>Adds the group to a request if it is whole.</summary>
    public void AppendValidComposeInfo(List<GuardianComposeInfo> infos)
    {
        // Both checks are needed: the first covers the four fixed indices below, the second keeps
        // a partly filled group out of the request.
        if (_guardianSlotList.Length < Places || emptyCount > 0) return;
        infos.Add(new GuardianComposeInfo
        {
            GuardianUID_01 = _guardianSlotList[0].guardianUid,
            GuardianUID_02 = _guardianSlotList[1].guardianUid,
            GuardianUID_03 = _guardianSlotList[2].guardianUid,
            GuardianUID_04 = _guardianSlotList[3].guardianUid,
        });
    }

    protected override void OnCreated()
    {
        // The places must be read before Gather moves anything, since Fill restores the slots from
        // them.
        _places = Array.ConvertAll(_guardianSlotList, static slot => slot.Rect.AnchoredPosition);
        // The callback is looked up at the click, so the page may set or change it after this has
        // run.
        foreach (var slot in _guardianSlotList) slot.onClickCallback = clicked => onClickSlotCallback?.Invoke(clicked);
    }

    protected override void OnLateFrame()
    {
        if (!_dirty) return;
        _dirty = false;
        UpdateTargetResult();
    }

    /// <summary>
    /// Data alone is not enough: a slot whose object is inactive counts as empty.
    /// </summary>
    private static bool IsFilled(UIGuardianSlot slot) => slot.Owner.ActiveSelf && slot.guardianData is not null;

    private void Fill(int index, t_guardian? guardian)
    {
        var slot = _guardianSlotList[index];
        slot.SetData(guardian);
        slot.Show(guardian is not null);
        // A gathering still under way would pull the slot back to the middle, so it is stopped
        // before the place is restored.
        if (slot.GetComponent<TweenAnchoredPosition>() is { } gathering) gathering.Enabled = false;
        if (_places.Length > index) slot.Rect.AnchoredPosition = _places[index];
        Light(_objFxSlotOnList[index], guardian is not null);
        // This comes after the slot is set and shown, because emptyCount reads both its data and
        // its active state.
        Light(_objWhole, emptyCount == 0);
        _dirty = true;
    }

    private static void Light(LightBurst light, bool isLit)
    {
        light.Show(isLit);
        if (isLit) light.Play();
    }

    private void UpdateTargetResult()
    {
        // Qualities of 2, 2, 3 and 3 look up 10. A group only begun gets a result too, while a sum
        // of 0 skips the lookup and leaves the id at 0 and the frame in the Common colour.
        var quality = Guardians.Sum(static guardian => guardian.tblGuardian?.Quality ?? 0);
        var result = quality > 0 ? GuardianCompose.FindGuardianCompose(quality) : null;
        guardianRandomGroupId = result?.GuardianRandomGroupID ?? 0;
        var grade = (result is null ? null : Grade.Find(result.FindGuardianMinGrade())) ?? Grade.Find(eGuardianGradeType.Common);
        _imgResultFrame.ShowSprite(grade is null ? null : Global.UIManager.GetIconSpriteAtlas("AT_OutGame_Common", grade.FrameColorResourcePath, true));
    }
}
