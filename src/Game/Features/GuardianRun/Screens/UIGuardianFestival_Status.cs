/*
 * Shows the runners in a row of slots beside a minimap and redraws both when the race changes
 * state or a runner joins. Init hooks the two events and draws once; OnDestroyed unhooks them.
 * Selecting a slot redraws everything, which also moves the mark on the minimap.
 */
using Engine.UI;
using MultiGame;
using MultiGame.GuardianRun;

namespace Game;

/// <summary>Where the runners are.</summary>
public sealed partial class UIGuardianFestival_Status : UIComponent
{
    [Authored] private UIMinimap _minimap = null!;
    [Authored] private RunnerSlot[] _runnerSlots = [];

    /// <summary>A place in the list, whoever stands there.</summary>
    private RunnerSlot? _selectedSlot;

    private static GuardianFestivalGameManager? Race => UIGuardianFestival.Race;

    public void Init()
    {
        _minimap.InitializeFromCurrentMap();
        Listen(true);
        UpdateUI();
    }

    public void UpdateUI()
    {
        if (Race is not { ChannelState: { } state } race) return;
        var isChoosing = state.State == eGuardianRunChannelState.SELECTING_RUNNERS;
        // Stays -1 unless the selected slot holds a runner, so the minimap is also updated when a
        // selection ends.
        var chosen = -1;
        for (var i = 0; i < _runnerSlots.Length; i++)
        {
            var slot = _runnerSlots[i];
            // Gives null past the last runner, and for all slots while runners are being selected;
            // such slots are hidden.
            var runner = isChoosing ? null : race.RunnerInfos.ElementAtOrDefault(i);
            slot.Owner.SetActive(runner is not null);
            if (runner is null) continue;
            slot.Show(runner, slot == _selectedSlot, () =>
            {
                // Choosing the selected slot again clears the selection. The slot is remembered,
                // not the runner, so the selection passes to whoever takes that place next.
                _selectedSlot = _selectedSlot == slot ? null : slot;
                UpdateUI();
            }, () => UIGuardianFestivalCameraView.Open(runner));
            if (slot == _selectedSlot) chosen = runner.networkSceneId;
        }
        _minimap.SetSelected(Global.ObjectManager.FindByNID<Commander>(chosen));
    }

    /// <summary>The race goes on behind another tab and the shop, too.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Listen(false);
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.GuardianFestivalStateChanged, OnChangeGuardianFestivalStatus);
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.Add, OnGuardianRunnerJoin);
    }

    private void OnChangeGuardianFestivalStatus(object[] args) => UpdateUI();

    private void OnGuardianRunnerJoin(object[] args)
    {
        if (args is [NetGuardianRunner, ..]) UpdateUI();
    }
}
