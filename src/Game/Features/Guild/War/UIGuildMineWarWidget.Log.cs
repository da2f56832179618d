/*
 * Keeps the event lines of the board in a fixed set of slots. Once InitLog has run, a slot is
 * either free in _unusedLogSlots or in use in _logInfos, and moves between the two. The Add
 * methods take a slot through TakeSlot and fill it; UpdateLogSlot, run on each late update, ages
 * the lines, fades them and frees those whose time is up. Deaths arrive as events through
 * PlayerSetStateHandler.
 */
using TBL.PlayerTable;
using UIExtension;

namespace Game;

// What has just happened, line below line. Each stays for a while and fades.
public sealed partial class UIGuildMineWarWidget
{
    private const string Icons = "AT_HUD", Dug = "HUD_GuildMine_killLog00", OursWon = "HUD_GuildMine_killLog01", TheirsWon = "HUD_GuildMine_killLog02";
    private const int DefendersElite = 62000801, AttackersElite = 62000802;
    private const float FadeStart = 8, FadeEnd = 10;

    [Authored] private UIGuildMineWarKillLogSlot[] _logSlots = [];

    /// <summary>The oldest first.</summary>
    private readonly List<LogInfo> _logInfos = [];
    private readonly List<UIGuildMineWarKillLogSlot> _unusedLogSlots = [];

    /// <summary>Sides whose fallen elite has been told.</summary>
    private readonly List<eTeamType> _eliteKillLog = [];

    /// <summary>Somebody has beaten somebody.</summary>
    public void AddKillLog(string attacker, eTeamType attackerTeam, string defender, eTeamType defenderTeam)
    {
        if (OwnPlayer.Current is not { } own) return;
        TakeSlot().SetTwoNameLog(
            attacker, ColorOf(own, attacker, attackerTeam), defender, ColorOf(own, defender, defenderTeam), Icons, attackerTeam == own.characterTeam ? OursWon : TheirsWon);
    }

    /// <summary>Somebody digs.</summary>
    public void AddMineralLog(string name, eTeamType team, string mineralName)
    {
        if (OwnPlayer.Current is not { } own) return;
        var color = ColorOf(own, name, team);
        TakeSlot().SetTwoNameLog(name, color, mineralName, color, Icons, Dug);
    }

    /// <summary>The elite of a side lies on the ground. Told once, until it stands again.</summary>
    public void AddEliteKillLog(eTeamType eliteTeam, string eliteIcon)
    {
        // Without an own player nothing is marked as told, so a later call can still tell it.
        if (_eliteKillLog.Contains(eliteTeam) || OwnPlayer.Current is not { } own) return;
        var text = TextExtension.GetText(eliteTeam == War._attackTeam ? AttackersElite : DefendersElite);
        // The colour is that of the side that gains: the fall of the own elite is written in
        // Theirs, that of the other in Ours.
        TakeSlot().SetOneNameLog(text, eliteTeam == own.characterTeam ? MineWarColors.Theirs : MineWarColors.Ours, "", eliteIcon);
        _eliteKillLog.Add(eliteTeam);
    }

    public void RemoveEliteKillLog(eTeamType eliteTeam) => _eliteKillLog.Remove(eliteTeam);

    private static Color ColorOf(Commander own, string name, eTeamType team) =>
        name == own.DisplayName ? MineWarColors.Own : team == own.characterTeam ? MineWarColors.Ours : MineWarColors.Theirs;

    private void InitLog()
    {
        _logInfos.Clear();
        _unusedLogSlots.Clear();
        foreach (var slot in _logSlots)
        {
            slot.Show(false);
            _unusedLogSlots.Add(slot);
        }
    }

    /// <summary>A free line at the end; without one the oldest.</summary>
    private UIGuildMineWarKillLogSlot TakeSlot()
    {
        UIGuildMineWarKillLogSlot slot;
        if (_unusedLogSlots.Count > 0)
        {
            slot = _unusedLogSlots[0];
            _unusedLogSlots.RemoveAt(0);
        }
        else
        {
            // Cuts the oldest line short. This needs at least one authored slot, since with both
            // lists empty the index would throw.
            slot = _logInfos[0]._slot;
            _logInfos.RemoveAt(0);
        }
        // A slot taken back may be partly or fully faded; its age starts at 0 again with the new
        // LogInfo.
        slot.SetAlpha(1);
        slot.Show(true);
        _logInfos.Add(new LogInfo(slot));
        Order();
        return slot;
    }

    private void UpdateLogSlot(float deltaTime)
    {
        if (_logInfos.Count == 0) return;
        foreach (var info in _logInfos)
        {
            info._duration += deltaTime;
            // Full until 8 seconds, then falling evenly to nothing at 10: at 9 seconds it is 1 -
            // 1/2 = 0.5.
            if (info._duration >= FadeStart) info._slot.SetAlpha(Math.Max(0, 1 - (info._duration - FadeStart) / (FadeEnd - FadeStart)));
        }
        // All lines age by the same step, so the first has the greatest age; if it is not due,
        // none is.
        if (_logInfos[0]._duration < FadeEnd) return;
        // The oldest are the first.
        while (_logInfos is [{ _duration: >= FadeEnd } over, ..])
        {
            over._slot.Show(false);
            _unusedLogSlots.Add(over._slot);
            _logInfos.RemoveAt(0);
        }
        Order();
    }

    private void Order()
    {
        for (var i = 0; i < _logInfos.Count; i++) _logInfos[i]._slot.Transform.SiblingIndex = i;
    }

    private void PlayerSetStateHandler(object[] evt)
    {
        // The event carries the new state, then the scene ids of the dead and of the killer. Other
        // states, and victims that cannot be found, are passed over.
        if (evt is not [CharacterState.Dead, int dead, int by, ..] || Global.ObjectManager.FindByNID<Commander>(dead).Live() is not { } victim) return;
        var winner = Global.ObjectManager.FindByNID<Commander>(by).Live();
        // A killer that cannot be found still gives a line, with an empty name and the side NONE.
        AddKillLog(winner?.DisplayName ?? "", winner?.characterTeam ?? eTeamType.NONE, victim._peerInfo?.name is { Length: > 0 } name ? name : victim.DisplayName ?? "", victim.characterTeam);
    }

    /// <summary>
    /// A class, so that the age added inside the foreach stays with the entry in the list.
    /// </summary>
    private sealed class LogInfo(UIGuildMineWarKillLogSlot slot)
    {
        public readonly UIGuildMineWarKillLogSlot _slot = slot;

        /// <summary>Seconds shown.</summary>
        public float _duration;
    }
}
