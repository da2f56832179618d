using System.Numerics;
using MultiGame;
using TBL.Buff;

namespace Service;

/// <summary>
/// Somebody who comes along without a player. The client of the channel's owner moves it and tells whom it touches. What it hits is credited to that
/// player. It never dies: whoever brings it down has peace from it for a while. Somebody else's character is as strong as when he plays it himself.
/// </summary>
internal sealed class Hireling(FieldChannel channel, NetCharacter net, Character? self) : Fighter(channel)
{
    private const float Width = 0.4f, HealthAfterwards = 0.5f;

    /// <summary>The buff that shows everybody why it does nothing.</summary>
    private const int Stars = 1;

    private static readonly TimeSpan s_absence = TimeSpan.FromSeconds(15);

    /// <summary>A boss's entrance holds it for almost as long.</summary>
    private static readonly TimeSpan s_longestRest = TimeSpan.FromSeconds(10);

    private DateTime? _rises;
    private DateTime _lastDeed;
    private Vector3 _lastPlace;

    public NetCharacter Net => net;

    public Strokes Strokes { get; } = new();

    public override NetworkSceneId SceneId => net.networkSceneID;

    public override Vector3 Position => net.position;

    public override float Radius => Width;

    public override int Health
    {
        get => net.HealthPoint;
        protected set => net.HealthPoint = Math.Max(1, value);
    }

    public override bool Stands => _rises == null;

    public override bool IsUntouchable => !Stands || base.IsUntouchable;

    /// <summary>It fights, or is on its way to do so.</summary>
    public bool GoesOn => Stands && DB.RecordHost.Now() < _lastDeed + s_longestRest;

    /// <summary>Its client moves it, and would not know where it was thrown.</summary>
    protected override bool IsPushImmune => true;

    /// <summary>It has only its strokes, and would never come to one.</summary>
    protected override bool IsSteady => true;

    public override bool IsFoeOf(Fighter other) => other is Monster monster && monster.IsFoeOf(this);

    public override float AddedDamageOf(StatCalculator attacker) => 0;

    /// <summary>It comes in with all its health.</summary>
    public void Arrive() => (net.HealthPoint, net.MaxHealthPoint) = (MaxHealth, MaxHealth);

    public void Step(DateTime now)
    {
        Buffs.Step(now);
        if (Position != _lastPlace || Channel.Monsters.Any(monster => monster.IsAlive && monster.Minds(this))) (_lastDeed, _lastPlace) = (now, Position);
        // When all players lie, nobody comes back to them.
        if (now >= _rises && Channel.Members.Any(static member => member.IsAlive)) Rise();
    }

    protected override StatCalculator CountStats() => Hirelings.StatsOf(net, self);

    protected override void OnHurt(Fighter by, in Blow blow, int damage)
    {
        if (Health > 1 || !Stands) return;
        Buffs.Clear();
        if (BuffInfo.Map_.TryGetValue(Stars, out var row)) Buffs.Receive(row, this, new BuffGain(0, 0, (float)TimeSpan.FromHours(1).TotalSeconds));
        _rises = DB.RecordHost.Now() + s_absence;
    }

    protected override void OnDeath(Fighter by) { }

    private void Rise()
    {
        _rises = null;
        if (BuffInfo.Map_.TryGetValue(Stars, out var row)) Buffs.End(row.GroupID);
        Heal((int)(MaxHealth * HealthAfterwards), this, Shared.eHealType.AutoRecovery);
    }
}
