/*
 * Shows the races in one channel. Step drives it all: it finds the race and phase for the given
 * time, and on a change it fetches the courses, brings the runners and tells the members. While
 * the race runs, each step also moves the runners. Positions are computed from the time since the
 * start and the courses, not added up from step to step, so a late or missed step does not alter
 * the race.
 */
using System.Numerics;
using LevelDesign;
using Maths;
using MultiGame;
using MultiGame.GuardianRun;
using TBL.GuardianRun;

namespace Service;

/// <summary>The races as they are seen in a channel: brings the runners, moves them and tells what goes on.</summary>
internal sealed class RaceTrack(GameService service, FieldChannel channel)
{
    /// <summary>
    /// How far ahead Move looks to work out a runner's speed.
    /// </summary>
    private const float StepSeconds = 0.2f;

    private static readonly int s_idle = TextHash.Of("Idle"), s_run = TextHash.Of("Run"), s_win = TextHash.Of("LevelUp"), s_lose = TextHash.Of("Lose");

    private readonly List<NetGuardianRunner> _runners = [];
    /// <summary>
    /// Members who know the present phase. It is emptied when the phase changes, and whoever is
    /// missing from it is told in the next step.
    /// </summary>
    private readonly List<FieldSession> _told = [];
    private Race? _race;
    private Course[] _courses = [];
    private eGuardianRunChannelState _state;
    private int _spectators;

    public IEnumerable<NetObject> Present => _runners;

    public void Step(DateTime now)
    {
        // After a long pause the next race may be as far as the last one was.
        var isNext = _race?.IsOn(now) != true;
        // Taken from the clock and not by counting on, so races that passed without a step are
        // left out.
        if (isNext) _race = Race.At(now);
        var (state, end) = _race!.PhaseAt(now);
        if (isNext || state != _state)
        {
            // Must come before Bring and Move, because PlaceOf reads the courses as soon as the
            // start has passed. Before that they are not asked for, since the race is not decided
            // yet.
            if (state is eGuardianRunChannelState.RUNNING or eGuardianRunChannelState.RUNNING_FINISHED) service.Do(deed => _courses = _race.Run(deed));
            // The last ones stand there until the next are chosen.
            if (state != eGuardianRunChannelState.SELECTING_RUNNERS) Bring(_race, now);
            (_state, _spectators) = (state, channel.Members.Count);
            _told.Clear();
            if (state == eGuardianRunChannelState.RUNNING_FINISHED) Celebrate(_race);
        }
        // Reaches everybody after a change of phase and only newcomers otherwise. The array is
        // needed because Tell adds to the list that is compared here.
        foreach (var member in channel.Members.Except(_told).ToArray()) Tell(member, end);
        _told.RemoveAll(member => !channel.Members.Contains(member));
        // Tell already carries the count, so this notice is only for comings and goings within a
        // phase.
        if (_spectators != channel.Members.Count)
        {
            _spectators = channel.Members.Count;
            channel.Tell(client => client.OnGuardianRunChannelInfoMemberCountNotify(_spectators));
        }
        if (state == eGuardianRunChannelState.RUNNING) Move(_race, (float)(now - _race.Start).TotalSeconds);
    }

    private void Tell(FieldSession member, DateTime end)
    {
        _told.Add(member);
        ChannelStateInfoBase info = _state switch
        {
            eGuardianRunChannelState.SELECTING_RUNNERS => new SelectRunnerState(),
            eGuardianRunChannelState.ENCOURAGEMENT => new EncouragementState { GuardianRunners = [.. _runners] },
            eGuardianRunChannelState.RUNNING => new RunningState(),
            _ => new RunningFinishedState(),
        };
        (info.State, info.PlayIndex, info.PlayerCount, info.NextStepTime) = (_state, _race!.Index, channel.Members.Count, end);
        member.Client!.OnGuardianRunChannelInfoNotify(info);
        // Sent with each phase, so somebody who comes in late or returns sees his own stakes
        // again.
        if (member.StakesOn(_race) is { Count: > 0 } stakes) member.Client.OnGuardianRunEncouragements(stakes);
    }

    private void Bring(Race race, DateTime now)
    {
        // Called in up to three phases of the same race. The runners bear the race's name, so they
        // are brought only once, and a channel that opens in mid-race still gets them.
        if (_runners is [var first, ..] && first.name == NameOf(race)) return;
        foreach (var gone in _runners) channel.Tell(client => client.OnLeave(gone.networkSceneID, true));
        _runners.Clear();
        Dictionary<int, float> wins = [];
        service.Do(deed => wins = race.WinsBefore(deed));
        foreach (var runner in race.Runners)
        {
            // Negative before the start, which PlaceOf treats as standing on the line; in a race
            // under way they appear where they should be by now.
            var (place, heading) = PlaceOf(runner, (float)(now - race.Start).TotalSeconds);
            _runners.Add(new NetGuardianRunner
            {
                networkSceneID = channel.NewSceneId(),
                tblID = runner.Row.GuardianID,
                type = eObjectType.GUARDIAN_RUNNER,
                name = NameOf(race),
                position = place,
                radY = heading,
                localScale = Vector3.One,
                state = CharacterState.Idle,
                level = 1,
                authority_network_scene_id = -1,
                HealthPoint = 1000,
                MaxHealthPoint = 1000,
                anim_state = s_idle,
                LaneNumber = runner.Lane,
                Condition = runner.Row.Condition,
                WinRatio = runner.Chance * 100,
                TodayWinRatio = wins.GetValueOrDefault(runner.Row.GuardianID) * 100,
            });
        }
        foreach (var come in _runners) channel.Tell(client => client.OnJoin(come));
    }

    private void Move(Race race, float seconds)
    {
        var moves = new TransformInfo[_runners.Count];
        for (var i = 0; i < moves.Length; i++)
        {
            // Both lists are in lane order, because Bring adds the runners in the order of
            // race.Runners.
            var (net, runner) = (_runners[i], race.Runners[i]);
            var (place, heading) = PlaceOf(runner, seconds);
            var (next, _) = PlaceOf(runner, seconds + StepSeconds);
            // The way covered in the next 0.2 seconds, divided by that time: 1 unit ahead means a
            // speed of 5. A runner at rest has the same place twice, so its speed is zero and it
            // plays the idle animation.
            var speed = (next - place) / StepSeconds;
            (net.position, net.radY) = (place, heading);
            moves[i] = new TransformInfo(net.networkSceneID, place, speed, heading);
            Play(net, speed == default ? s_idle : s_run);
        }
        channel.Tell(client => client.TransformList(moves));
    }

    private void Celebrate(Race race)
    {
        if (race.Runners.Length == 0) return;
        // A time beyond the end of any course, so that everybody stands at the finish. It has to
        // come before the animations below, since Move itself sets them to idle.
        Move(race, float.MaxValue / 2);
        foreach (var runner in _runners) Play(runner, Race.PlaceOf(runner.LaneNumber, _courses) == 1 ? s_win : s_lose);
        // Pays those who are present at once; others are settled when SettleStakes next runs for
        // them.
        foreach (var member in channel.Members.ToArray()) member.SettleStakes();
    }

    private void Play(NetGuardianRunner runner, int animation)
    {
        // Move asks for an animation in each step, but clients hear of it only when it changes.
        if (runner.anim_state == animation) return;
        runner.anim_state = animation;
        var state = new AnimStateInfo(runner.networkSceneID, animation, 0, runner.position, runner.radY);
        channel.Tell(client => client.AnimState(state));
    }

    /// <summary>On the stretches of its route, each of which leads along its lane, there or back.</summary>
    private (Vector3 Place, float Heading) PlaceOf(Runner runner, float seconds)
    {
        var lanes = channel.Level?._lane_spawn_objects ?? [];
        var start = Array.Find(lanes, lane => lane._laneNumber == runner.Lane && lane._isStartPosition)._spawnPosition;
        var end = Array.Find(lanes, lane => lane._laneNumber == runner.Lane && !lane._isStartPosition)._spawnPosition;
        // Without a route the way is a single stretch from start to end. Odd numbers lead from
        // start to end, even ones back.
        var route = GuardianTrackInfo.Map_.GetValueOrDefault(runner.Row.TrackRoute)?.GuardianRunTrack ?? [1];
        // Before the start nobody knows how they will run.
        var way = seconds > 0 ? _courses[runner.Lane].ProgressAt(seconds) * route.Length : 0;
        // The whole part of the way picks the stretch and the rest is the share of it already run.
        // On route 1, 2 a progress of 0.75 gives 1.5: the second stretch, halfway back. At the
        // finish the way is 2, and the limit keeps it on the last stretch, at its very end.
        var stretch = Math.Min((int)way, route.Length - 1);
        var (from, to) = route[stretch] % 2 == 1 ? (start, end) : (end, start);
        var direction = to - from;
        return (Vector3.Lerp(from, to, way - stretch), MathF.Atan2(direction.X, direction.Z));
    }

    /// <summary>
    /// Date and number together, since numbers begin again each day; Bring compares this to
    /// recognise its runners.
    /// </summary>
    private static string NameOf(Race race) => $"{race.Date}-{race.Index}";
}
