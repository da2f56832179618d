using DB;
using MultiGame;

namespace Service;

/// <summary>What goes on in a channel that belongs to a guild. It lasts as long as somebody is there.</summary>
internal abstract class Ground(FieldChannel channel, GameService service)
{
    /// <summary>Whoever has lost his place here is given so long to go by himself.</summary>
    private static readonly TimeSpan s_farewell = TimeSpan.FromSeconds(15);

    private readonly Dictionary<FieldSession, DateTime> _strangers = [];

    /// <summary>It goes on with nobody there.</summary>
    public virtual bool GoesOn => false;

    protected FieldChannel Channel => channel;

    protected GameService Service => service;

    /// <summary>Somebody has loaded it.</summary>
    public virtual void Enter(FieldSession visitor) { }

    public virtual void Leave(FieldSession visitor) => _strangers.Remove(visitor);

    /// <summary>Called with each step of the channel.</summary>
    public virtual void Step(DateTime now)
    {
        foreach (var member in channel.Members.ToArray())
        {
            if (member.Player.Selected is { } character && IsAtHome(member, character.Guild.guild_info.guild_uid)) _strangers.Remove(member);
            else if (!_strangers.TryAdd(member, now) && now - _strangers[member] > s_farewell) member.Leave();
        }
    }

    /// <summary>Somebody has used up a thing.</summary>
    public virtual void Used(Fighter by, NetPropObject thing) { }

    /// <summary>How long a thing that was used up stays away.</summary>
    public virtual TimeSpan AbsenceOf(NetPropObject thing) => TimeSpan.FromMinutes(1);

    public virtual void Fell(Fighter fallen, Fighter by) { }

    /// <summary>How a fallen player may get up now; null when he may not.</summary>
    public virtual Rising? RisingOf(FieldSession fallen, bool isPaid) => new Rising(null, 0);

    /// <summary>Whether somebody may be here, now that he belongs to this guild.</summary>
    protected abstract bool IsAtHome(FieldSession member, GuildUid guild);
}
