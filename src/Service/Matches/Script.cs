using DB;
using LevelDesign;
using Shared;

namespace Service;

/// <summary>
/// Runs what a level's designers wrote: when something happens, its operations follow, one after the other. Clients carry out what is
/// seen, the channel all else.
/// </summary>
internal sealed class Script
{
    private readonly FieldChannel _channel;
    private readonly LDConditionBase[] _events;
    private readonly HashSet<LDConditionBase> _over = [];

    public Script(FieldChannel channel, LDScene? level)
    {
        _channel = channel;
        // Clients go through portals by themselves.
        _events = [.. (level?._conditions ?? []).Where(happening => !happening._operates.Exists(static operation => operation is LDOperateLoadScene or LDOperateTeleportWarp))];
        var operations = _events.SelectMany(static happening => happening._operates).ToArray();
        LateGroups = [.. operations.OfType<LDOperateSpawnGroup>().SelectMany(static operation => operation._target_group_ids)];
        DecidesTheEnd = Array.Exists(operations, static operation => operation is LDOperateGameEnd);
    }

    /// <summary>Groups that stay away until an operation brings them.</summary>
    public HashSet<int> LateGroups { get; }

    public bool DecidesTheEnd { get; }

    /// <summary>Something has happened.</summary>
    /// <param name="by">Who did it; some operations are for him alone.</param>
    public void Raise<T>(Predicate<T>? isMeant = null, FieldSession? by = null) where T : LDConditionBase
    {
        foreach (var happening in _events)
            if (happening is T known && isMeant?.Invoke(known) != false && (known._type != eLDCondtionType.Once || _over.Add(known))) Plan(known, 0, by, TimeSpan.Zero);
    }

    /// <summary>Never amid what has just happened, which may be the death of a monster among others that act.</summary>
    private void Plan(LDConditionBase happening, int next, FieldSession? by, TimeSpan delay) =>
        _channel.Timetable.Add(RecordHost.Now() + delay, () => Run(happening, next, by));

    private void Run(LDConditionBase happening, int next, FieldSession? by)
    {
        // What still waited for its time comes too late.
        if (_channel.Match is { State: MatchState.Over }) return;
        for (; next < happening._operates.Count; next++)
        {
            if (happening._operates[next] is LDOperateWait wait)
            {
                Plan(happening, next + 1, by, TimeSpan.FromSeconds(wait._waitTime));
                return;
            }
            Operate(happening._operates[next], happening._type is eLDCondtionType.ConditionalOnlyMe or eLDCondtionType.ActiveOnlyMe ? by : null);
        }
    }

    /// <param name="whom">Null for everybody.</param>
    private void Operate(LDOperateBase operation, FieldSession? whom)
    {
        switch (operation)
        {
            case LDOperateSpawnGroup spawn:
                foreach (var group in spawn._target_group_ids) _channel.Bring(group);
                break;
            case LDOperateClearSpawnGroup clear:
                foreach (var group in clear._targetList) _channel.Dismiss(group);
                break;
            case LDOperateTeleportBoss:
                _channel.WarpToBoss();
                break;
            case LDOperateGameEnd end:
                _channel.Match?.End(end._gameResult);
                break;
            case LDOperateHeal heal:
                foreach (var hero in Heroes(whom)) hero.Heal((int)(hero.MaxHealth * heal._healPercent), hero, eHealType.LevelDesign);
                break;
            default:
                if (operation is LDOperateCutScene or LDOperateCutSceneWithPopup)
                    foreach (var hero in Heroes(whom)) hero.Spectator.Begin(operation);
                if (whom != null) whom.Client!.OnLevelDesignOperate(operation);
                else _channel.Tell(client => client.OnLevelDesignOperate(operation));
                break;
        }
    }

    private Hero[] Heroes(FieldSession? whom) => whom != null ? [whom.Hero] : [.. _channel.Members.Select(static member => member.Hero)];
}
