using MultiGame;
using UIExtension;

namespace Game;

public partial class CharacterBattle
{
    private const float SecondsOfBubble = 5;

    /// <summary>Tells the own player why the skill that was to begin does not.</summary>
    public void ShowSkillNoticeMessageText(Skill? skill)
    {
        if (skill is not null && Global.IsInGame && !IsDeathState && _owner.Live() is { } owner && owner.IsMyPlayerCommander()) owner.TellWhyNot(WhyNotSkill(skill));
    }

    /// <summary>Tells the own player that a blow ends a skill which has not struck yet.</summary>
    private void TellOfLostSkill() => TellPlayer(Beaten);

    /// <summary>Who lets the character fight by itself has asked for no skill.</summary>
    private void TellPlayer(int reason)
    {
        if (_owner.Live() is { } owner && owner.IsMyPlayerCommander() && owner.AiController.Live() is not { IsPlaying: true }) owner.TellWhyNot(reason);
    }

    /// <summary>Warns the other side of a skill.</summary>
    public void ShowSkillStateMessageText(Skill? skill)
    {
        if (_owner == null || skill?.Info._tblSkill is not { } row) return;
        if (row is { messageID: > 0, messageTime: > 0 } && OwnPlayer.Current is { } own && IsAgainst(own)
            && TextExtension.GetMessageText(row.messageID, out var warning))
            _owner.AddScreenMessageText(InGameTextMsgType.State, warning, row.messageTime, row.messageBlinkCycle, clearPrevTexts: false);
        if (row.PCHeadMessage < 1 || Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>().Live()?.Peers is not { } peers) return;
        foreach (var peer in peers)
            if (peer.type == eObjectType.PLAYER && Global.ObjectManager.FindByNID<Player>(peer.networkSceneID) is { } player
                && IsAgainst(player)) player.ShowBubble(row.PCHeadMessage, SecondsOfBubble);
    }

    /// <summary>Players are in teams only where they fight each other. Monsters are on the other side everywhere.</summary>
    private bool IsAgainst(Commander other) => other.characterTeam != _owner!.characterTeam || other.Stat.Kind != Stat!.Kind;
}
