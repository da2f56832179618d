using System.Numerics;
using DB;
using LevelDesign;
using MultiGame;
using TBL.Drop;
using TBL.PropTable;
using TBL.Reaction;

namespace Service;

/// <summary>What stands in a channel and is nobody: things to use, and places where something happens to those who enter.</summary>
internal sealed class Things
{
    /// <summary>What was used up is there again after this time, but not in a match.</summary>
    private static readonly TimeSpan s_absence = TimeSpan.FromMinutes(1);

    private static readonly TimeSpan s_regrowth = TimeSpan.FromSeconds(30);

    /// <summary>The longest arms of a player, with what they hold.</summary>
    private const float FarthestBlow = 18;

    /// <summary>Places are a little old when they come.</summary>
    private const float Nearby = 5;

    private readonly FieldChannel _channel;
    private readonly Dictionary<NetworkSceneId, NetObject> _all = [];
    private readonly ILookup<int, LDConditionTrigger> _events;
    private readonly List<(DateTime End, NetPropObject Thing)> _used = [];

    public Things(FieldChannel channel, LDScene? level)
    {
        _channel = channel;
        // Clients make portals themselves.
        _events = (level?._conditions ?? []).OfType<LDConditionTrigger>()
            .Where(trigger => !trigger._operates.Exists(operation => operation is LDOperateLoadScene or LDOperateTeleportWarp))
            .ToLookup(trigger => trigger._triggerObject);
        foreach (var place in level?._objects ?? [])
            if (Make(place) is { } thing) _all[place._networkSceneID] = thing;
    }

    /// <summary>What can still be used.</summary>
    public IEnumerable<NetPropObject> Unused => _all.Values.OfType<NetPropObject>().Where(static thing => thing.state == ePropState.Idle && ReactionOf(thing) != null);

    /// <summary>Something that was used up has yet to come back.</summary>
    public bool HasUsed => _used.Count > 0;

    public IEnumerable<NetObject> Present => _all.Values.Where(thing => !_used.Exists(used => used.Thing == thing && IsGone(used.Thing)));

    /// <summary>How many things there are that can be used or broken.</summary>
    public int Usable => _all.Values.OfType<NetPropObject>().Count(static thing => HitsOf(thing.tblID) > 0 || ReactionOf(thing) != null);

    /// <summary>Lets somebody use a thing; false when there is none within his reach, or another was quicker.</summary>
    public bool Use(Fighter user, NetworkSceneId id)
    {
        if (!user.IsAlive || _all.GetValueOrDefault(id) is not NetPropObject { state: ePropState.Idle } thing) return false;
        var reach = InteractProp.Map_.GetValueOrDefault(thing.tblID)?.InteractRange ?? 0;
        if (Vector3.Distance(user.Position, thing.position) > reach + Nearby) return false;
        if (user is Hero hero && Ability.Map_.TryGetValue(thing.tblID, out var ability))
        {
            Give(thing, ability, hero.Session);
            return true;
        }
        if (ReactionOf(thing) is not { IsFinishAnim: true }) return true;
        thing.state = ePropState.Interacted;
        _used.Add((RecordHost.Now() + (_channel.Ground?.AbsenceOf(thing) ?? s_absence), thing));
        _channel.Tell(client => client.OnPropInteractState(id, user.SceneId, thing.state), except: (user as Hero)?.Session);
        _channel.Match?.Used(thing.tblID);
        _channel.Ground?.Used(user, thing);
        if (user is Hero { Session: var finder } && Drop.Map_.ContainsKey(thing.tblID)) finder.Open(thing);
        return true;
    }

    /// <summary>Somebody or something comes that the level does not know.</summary>
    public void Add(NetObject thing)
    {
        _all[thing.networkSceneID] = thing;
        _channel.Tell(client => client.OnJoin(thing));
    }

    public void Remove(NetObject thing)
    {
        if (_all.Remove(thing.networkSceneID)) _channel.Tell(client => client.OnLeave(thing.networkSceneID, true));
    }

    /// <summary>Leaves a thing out as long as the channel stands. Only before anybody has come.</summary>
    public void Hide(NetworkSceneId id) => _all.Remove(id);

    /// <summary>The row of a thing; 0 when there is none.</summary>
    public int RowOf(NetworkSceneId id) => (_all.GetValueOrDefault(id) as NetPropObject)?.tblID ?? 0;

    /// <summary>Hits a thing that breaks after some blows. It is whole again after a while.</summary>
    public void Strike(FieldSession attacker, NetworkSceneId id)
    {
        if (_all.GetValueOrDefault(id) is not NetPropObject { state: ePropState.Idle, HealthPoint.Value: > 0 } thing) return;
        if (Vector3.Distance(attacker.Position, thing.position) > FarthestBlow) return;
        thing.HealthPoint -= 1;
        var left = thing.HealthPoint;
        _channel.Tell(client => client.OnPropDamage(id, attacker.SceneId, left));
        if (left > 0) return;
        attacker.OnUsed(thing.tblID);
        thing.state = ePropState.Interacted;
        _used.Add((RecordHost.Now() + s_absence, thing));
        _channel.Match?.Used(thing.tblID);
    }

    /// <summary>Whether somebody can have entered a place, as his client tells.</summary>
    public bool IsAt(FieldSession visitor, NetworkSceneId id)
    {
        if (_all.GetValueOrDefault(id) is not NetTriggerObject place) return false;
        var size = place.colliderType == eColliderType.Sphere ? place.clientColliderRadius : place.clientColliderSize.Length() / 2;
        return Vector3.Distance(visitor.Position, place.position) <= size * Math.Max(1, place.localScale.X) + Nearby;
    }

    /// <summary>Brings back what was used up.</summary>
    public void Step(DateTime now)
    {
        // In a match only what strengthens grows again.
        while (_used.Find(used => used.End <= now && (_channel.Match == null || Ability.Map_.ContainsKey(used.Thing.tblID))) is { Thing: { } thing } due)
        {
            _used.Remove(due);
            thing.state = ePropState.Idle;
            thing.HealthPoint = HitsOf(thing.tblID);
            // Whoever saw it used has it open still.
            _channel.Tell(client => client.OnLeave(thing.networkSceneID, true));
            _channel.Tell(client => client.OnJoin(thing));
        }
    }

    /// <summary>Strengthens whoever was first; the thing is gone for a while.</summary>
    private void Give(NetPropObject thing, Ability ability, FieldSession user)
    {
        thing.state = ePropState.Interacted;
        _used.Add((RecordHost.Now() + s_regrowth, thing));
        Buffs.Spread(user.Hero, _channel, ability.BuffGroupID, ability.BuffGroupApplyID);
        _channel.Tell(client => client.OnPropAbilityState(thing.networkSceneID, user.SceneId, thing.state));
    }

    private static bool IsGone(NetPropObject thing) => Ability.Map_.ContainsKey(thing.tblID) || DestroyProp.Map_.ContainsKey(thing.tblID) || ReactionOf(thing) is { IsDestroy: true };

    /// <summary>How many blows break it; 0 for what does not break.</summary>
    private static int HitsOf(int row) => DestroyProp.Map_.GetValueOrDefault(row)?.HitCount ?? 0;

    private static ReactionGroup? ReactionOf(NetPropObject thing) =>
        InteractProp.Map_.TryGetValue(thing.tblID, out var row) ? ReactionGroup.Map_.GetValueOrDefault(row.ReactionID) : null;

    private NetObject? Make(LDObjectBase place)
    {
        NetObject? thing = place switch
        {
            LDSpawnObject { _objectType: eObjectType.PROP } prop => MakeProp(prop),
            LDSpawnObject { _objectType: eObjectType.NPC } person when _channel.Stage.ListsPeople => MakePerson(person),
            _ => MakeTrigger(place),
        };
        if (thing is not null) (thing.networkSceneID, thing.position, thing.radY) = (place._networkSceneID, place._position, place._radY);
        return thing;
    }

    private static NetNPC MakePerson(LDSpawnObject place) => new()
    {
        type = eObjectType.NPC,
        tblID = place._tblID,
        localScale = place._localScale,
        state = CharacterState.Idle,
        HealthPoint = 1,
        MaxHealthPoint = 1,
        authority_network_scene_id = -1,
    };

    private NetPropObject? MakeProp(LDSpawnObject place)
    {
        if (!Prop.Map_.TryGetValue(place._tblID, out var row) || row.PropType is ePropType.Portal or ePropType.UIPopup && !_channel.Stage.ListsPeople) return null;
        return new NetPropObject
        {
            type = eObjectType.PROP,
            tblID = place._tblID,
            localScale = place._localScale,
            enabled = place._active,
            HealthPoint = HitsOf(place._tblID),
        };
    }

    /// <summary>None for a volume in which nothing happens.</summary>
    private NetTriggerObject? MakeTrigger(LDObjectBase place)
    {
        if (!_events.Contains(place._networkSceneID.Value)) return null;
        var trigger = new NetTriggerObject { type = eObjectType.TRIGGER, enabled = place._active, ColliderIsTrigger = true };
        switch (place)
        {
            case LDObjectTriggerBox box:
                (trigger.colliderType, trigger.colliderEnabled) = (eColliderType.Box, box._colliderEnabled);
                (trigger.localScale, trigger.clientColliderSize) = (box._localScale, box._clientColliderSize);
                return trigger;
            case LDObjectTriggerSphere ball:
                (trigger.colliderType, trigger.colliderEnabled) = (eColliderType.Sphere, ball._colliderEnabled);
                (trigger.localScale, trigger.clientColliderRadius) = (ball._localScale, ball._radius);
                if (ball._checkType == eCheckTriggerSphereType.CheckOutside) trigger.triggerType = TriggerType.OperateOut;
                return trigger;
            default: return null;
        }
    }
}
