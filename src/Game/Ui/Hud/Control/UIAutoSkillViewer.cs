using System.Collections;
using DB;
using Engine.UI;
using TBL.VIP;

namespace Game;

/// <summary>Shows which skills the automatic fight uses next. Each that had its turn moves on.</summary>
public partial class UIAutoSkillViewer : UIComponent
{
    private const int NeedsVip = 6100060, NothingChosen = 6100070;

    /// <summary>The strip.</summary>
    [Authored] private SceneObject obj = null!;
    [Authored] private SceneObject autoSkillObj = null!;

    /// <summary>In place of the skills while none are chosen.</summary>
    [Authored] private SceneObject disableAutoSkillObj = null!;

    [Authored] private QXGridLayout gridLayout = null!;

    /// <summary>From the skill before to the one after the next.</summary>
    [Authored] private List<UIAutoSkillSlot> slots = [];

    private Routine? moveRoutine;

    public bool IsActive { get; private set; }

    /// <summary>The skill that was used last is still shown in its place: the next one waits.</summary>
    public bool IsMovingIcon { get; private set; }

    /// <summary>Shows the skills if the player may let them be used by themselves. Without any it says so.</summary>
    public bool TryAutoSkill()
    {
        if (OwnPlayer.Current is not { } player || player.GetTransformState()) return false;
        var needed = NeededLevel();
        if (RecordHost.Player.vipInfo?.level < needed)
        {
            Global.UIManager.OpenMsgPopup(NeedsVip, null, null, needed);
            return false;
        }
        IsActive = player.Battle.autoSkillList.Count > 0;
        obj.SetActive(true);
        autoSkillObj.SetActive(IsActive);
        disableAutoSkillObj.SetActive(!IsActive);
        if (!IsActive)
        {
            Global.UIManager.OpenMsgPopup(NothingChosen);
            return true;
        }
        SetData(player, init: true);
        gridLayout.Sorting(enableSmooth: false);
        return true;
    }

    public void StopAutoSkill()
    {
        moveRoutine?.Stop();
        (IsActive, IsMovingIcon) = (false, false);
        obj.SetActive(false);
    }

    public void SetData(Commander? owner, bool init)
    {
        if (owner == null) return;
        for (var i = 0; i < slots.Count; i++)
        {
            slots[i].SetSlotState(i, useSmooth: !init);
            slots[i].SetData(i == 0 ? 0 : SkillAt(owner, i - 1), true);
        }
    }

    /// <summary>The skill in the middle had its turn.</summary>
    public void PlayMoveAction(bool bSuccess, float waitTime)
    {
        if (!IsActive) return;
        moveRoutine?.Stop();
        moveRoutine = StartRoutine(MoveOn(bSuccess, waitTime));
    }

    protected override void OnCreated() => obj.SetActive(false);

    protected override void OnEnabled()
    {
        Global.EventTriggerManager?.Hear(true, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);
        // Who stands up again begins with the first skill.
        if (IsActive && OwnPlayer.Current is { Battle.autoSkillList.Count: > 0 } player) SetData(player, init: true);
    }

    protected override void OnDisabled()
    {
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);
        // Whoever falls while an icon moves on would wait for it for ever.
        IsMovingIcon = false;
    }

    private void OnPlayerAutoChanged(object[] args)
    {
        if (args is not [eAutoModeType.AutoSkill, ..] || !TryAutoSkill()) StopAutoSkill();
    }

    private IEnumerator MoveOn(bool isUsed, float seconds)
    {
        slots[1].SetEffect(isUsed);
        IsMovingIcon = true;
        yield return Wait.Seconds(seconds);
        IsMovingIcon = false;
        if (OwnPlayer.Current is not { Battle.autoSkillList.Count: > 0 } player)
        {
            StopAutoSkill();
            yield break;
        }
        // It comes in again from behind the others, not across them.
        var first = slots[0];
        first.Rect.AnchoredPosition = slots[^1].Rect.AnchoredPosition;
        slots.RemoveAt(0);
        slots.Add(first);
        first.Transform.SetAsLastSibling();
        var next = player.Battle.autoSkillIndex + player.Battle.autoSkillList.Count;
        for (var i = 0; i < slots.Count; i++)
        {
            slots[i].SetSlotState(i, useSmooth: true);
            slots[i].SetData(SkillAt(player, next + i - 1), i > 0 || isUsed);
        }
        gridLayout.Sorting(enableSmooth: true);
    }

    private static int SkillAt(Commander owner, int turn) => owner.Battle.autoSkillList[turn % owner.Battle.autoSkillList.Count];

    /// <summary>The lowest VIP level with a place for a skill.</summary>
    private static short NeededLevel()
    {
        var isPvp = Global.GameManager.IngameSetting.TblGameMode is { IsPvpSkillSet: true };
        var lowest = short.MaxValue;
        foreach (var row in VIPInfo.Array_)
            if ((isPvp ? row.PVPSlot : row.PVESlot) != 0) lowest = Math.Min(lowest, row.VIPLevel);
        return lowest;
    }
}
