using DB;
using DB.game;
using TBL.PlayerSkill;
using TBL.PlayerSkillLevel;
using TBL.Skill;

namespace Service;

/// <summary>
/// The skills of a character as they are cast: clients ask before each, and count the same times. Whoever asks a little too early is
/// not refused, since messages take a moment.
/// </summary>
internal sealed class Casts(PCTables tables)
{
    /// <summary>Casts of a chain that is no longer gone on with cool from then on.</summary>
    private sealed record Chain(int Next, DateTime Opens, DateTime Closes);

    private static readonly TimeSpan s_tolerance = TimeSpan.FromSeconds(0.3), s_shortestLock = TimeSpan.FromSeconds(0.1);

    private readonly Dictionary<short, DateTime> _cool = [];
    private readonly Dictionary<short, Chain> _chains = [];
    private readonly Dictionary<int, int> _points = [];
    private readonly Dictionary<string, Cast> _granted = [];
    private (short Family, DateTime Begin)? _held;
    private DateTime _firmUntil;

    /// <summary>Some skills let nobody throw the character while they cool.</summary>
    public bool StandFirm => RecordHost.Now() < _firmUntil;

    /// <summary>A skill that begins with a press; null when it may not be used now.</summary>
    /// <param name="link">Its place in a chain.</param>
    public Cast? Press(short family, int link = 0)
    {
        var learnt = Learnt(family, static type => type is not (eSkillUseType.Charging or eSkillUseType.ChargingStack or eSkillUseType.Channeling));
        var skill = link > 0 ? learnt.Find(skill => skill.Row.SkillLinkCount == link) : learnt.LastOrDefault();
        if (skill == null || !HasPoints(skill.Row)) return null;
        var now = RecordHost.Now();
        if (skill.Row.SkillUseType != eSkillUseType.Call) return IsCool(family, now) ? Grant(skill, Cool(skill, now), now) : null;

        var chain = _chains.GetValueOrDefault(family);
        if (link == 1 ? !IsCool(family, now) : chain?.Next != link || now < chain.Opens - s_tolerance || now > chain.Closes + s_tolerance) return null;
        // The whole chain cools as its first link does, from the last one that was used.
        var end = Cool(learnt[0], now);
        _chains.Remove(family);
        if (learnt.Find(next => next.Row.SkillLinkCount == link + 1) is { } next)
        {
            var opens = now + TimeSpan.FromSeconds(Math.Clamp((end - now).TotalSeconds, s_shortestLock.TotalSeconds, Math.Max(s_shortestLock.TotalSeconds, next.Row.CheckTime01)));
            var closes = opens + TimeSpan.FromSeconds(next.Row.CheckTime02);
            _chains[family] = new Chain(link + 1, opens, closes);
            _cool[family] = closes + (end - now);
        }
        return Grant(skill, end, now);
    }

    /// <summary>A skill that is held begins.</summary>
    public Cast? Hold(short family, bool isChannel)
    {
        var now = RecordHost.Now();
        var skill = Held(family, isChannel).FirstOrDefault();
        if (skill == null || !IsCool(family, now) || !HasPoints(skill.Row)) return null;
        _held = (family, now);
        return isChannel ? Grant(skill, DateTime.MaxValue, now) : new Cast(skill.Info, skill.Level, now, now);
    }

    /// <summary>A held skill is let go: the stage that its time allows. Null when there is none.</summary>
    public Cast? Release(short family, bool isChannel)
    {
        if (_held is not { } held || held.Family != family) return null;
        _held = null;
        var now = RecordHost.Now();
        var time = (now - held.Begin + s_tolerance).TotalSeconds;
        Learned? reached = null;
        foreach (var stage in Held(family, isChannel))
        {
            if (!isChannel && (time -= stage.Row.CheckTime01) < 0) break;
            reached = stage;
        }
        return reached == null ? null : Grant(reached, Cool(reached, now), now);
    }

    /// <summary>The granted cast that an attack belongs to, if its time is not over.</summary>
    public Cast? Of(Attack attack) => _granted.GetValueOrDefault(attack.triggerName) is { } cast && RecordHost.Now() <= cast.Ends(attack) ? cast : null;

    /// <summary>Breaks off what is held, as death does.</summary>
    public void Stop()
    {
        _held = null;
        _granted.Clear();
    }

    /// <summary>Lets everything be cast again.</summary>
    public void Refresh()
    {
        _cool.Clear();
        _chains.Clear();
    }

    private Cast Grant(Learned skill, DateTime coolEnd, DateTime now)
    {
        if (coolEnd != DateTime.MaxValue && !_chains.ContainsKey(skill.Row.PlayerSkillFamilyID)) _cool[skill.Row.PlayerSkillFamilyID] = coolEnd;
        if (skill.Info.isKnockBackImmune && coolEnd != DateTime.MaxValue) _firmUntil = coolEnd;
        // A channel spends at its end what it gathers or needs.
        if (skill.Row.StackID == skill.Row.PlayerSkillID) _points[skill.Row.StackID] = 0;
        else if (skill.Row.StackID > 0 && Skill.Map_.TryGetValue(skill.Row.StackID, out var keeper))
            _points[skill.Row.StackID] = Math.Min(keeper.StackPoint, _points.GetValueOrDefault(skill.Row.StackID) + skill.Row.StackPoint);
        return _granted[skill.Info.triggerName] = new Cast(skill.Info, skill.Level, now, coolEnd);
    }

    private bool IsCool(short family, DateTime now) => now + s_tolerance >= _cool.GetValueOrDefault(family);

    private bool HasPoints(Skill row) => row.StackID != row.PlayerSkillID || _points.GetValueOrDefault(row.StackID) >= row.StackPoint;

    private static DateTime Cool(Learned skill, DateTime now) => now + TimeSpan.FromSeconds(skill.Info.coolTime);

    private List<Learned> Held(short family, bool isChannel) => Learnt(
        family, type => isChannel ? type == eSkillUseType.Channeling : type is eSkillUseType.Charging or eSkillUseType.ChargingStack);

    /// <summary>The learnt skills of a family in their order, up to the first that is missing.</summary>
    private List<Learned> Learnt(short family, Func<eSkillUseType, bool> isMeant)
    {
        var found = new List<Learned>();
        foreach (var row in Skill.Array_.Where(row => row.PlayerSkillFamilyID == family && row.ClassType == tables.class_type && isMeant(row.SkillUseType)).OrderBy(static row => row.SkillLinkCount))
        {
            var level = tables.skillList.Find(learnt => learnt.id == row.PlayerSkillID)?.level ?? 0;
            if (level < 1 || Array.Find(Info.Array_, info => info.PlayerSkillID == row.PlayerSkillID && info.Level == level) is not { } info) break;
            if (!SkillInfo.Map_.TryGetValue(info.TriggerSkillID, out var skill)) break;
            found.Add(new Learned(row, info, skill));
        }
        return found;
    }

    private sealed record Learned(Skill Row, Info Level, SkillInfo Info);
}
