/*
 * Passes target, phase and warning on to the other clients of the channel as soon as IsMine
 * agrees, and keeps nothing of them itself.
 */
using MultiGame;

namespace Service;

// What a client tells of the mind of a character that it drives: others show it.
internal sealed partial class FieldSession
{
    private const float LongestWarning = 10;

    public override void AggroTarget(NetworkSceneId networkSceneId, NetworkSceneId aggroTargetNetworkSceneId, Current current__)
    {
        if (IsMine(networkSceneId)) _channel.Tell(client => client.AggroTarget(networkSceneId, aggroTargetNetworkSceneId), except: this);
    }

    public override void AIPhaseChanged(NetworkSceneId networkSceneId, int phaseIndex, Current current__)
    {
        if (IsMine(networkSceneId)) _channel.Tell(client => client.AIPhaseChanged(networkSceneId, phaseIndex), except: this);
    }

    /// <summary>That somebody has fallen, for example.</summary>
    public override void CharacterWarningMessage(NetworkSceneId networkSceneId, int messageID, string characterName, float sustainTime, float blinkCycleTime,
        bool clearPrevTexts, Current current__)
    {
        // Written as a negated pattern so that NaN, which fails every comparison, is dropped as
        // well: 10 still passes, 0 and 10.5 do not.
        if (!IsMine(networkSceneId) || !(sustainTime is > 0 and <= LongestWarning)) return;
        // The name that the client sent is left out; others get the one from this session's own
        // tables.
        _channel.Tell(client => client.CharacterWarningMessage(networkSceneId, messageID, Tables.name, sustainTime, blinkCycleTime, clearPrevTexts), except: this);
    }
}
