/*
 * Answers skill requests as a test scripts them and records the one-way calls. The two-way
 * overrides go through Say, which notes the question in Asked, yields, runs Meanwhile and only
 * then gives Answer or throws. Answer is read last, so Meanwhile can still change it before the
 * caller hears it. The remaining overrides only note what they are told and answer nothing.
 */
using MultiGame;
using Shared;

namespace Game.Tests.World.Battle;

/// <summary>A channel of offline play that answers skills as the test wants, and counts the blows that it hears of.</summary>
internal sealed class SkillChannel() : LocalMultiGameServerPrx(null, Global.DataManager.GameDataTable, new(), new())
{
    private const float CoolSeconds = 6;

    /// <summary>What it says to every question; null is a connection that breaks.</summary>
    public eSERVER_ERROR? Answer { get; set; } = eSERVER_ERROR.SUCCESS;

    /// <summary>Happens between a question and its answer.</summary>
    public Action? Meanwhile { get; set; }

    public List<string> Asked { get; } = [];

    /// <summary>
    /// Holds the attack numbers in the order of arrival, repeated ones included.
    /// </summary>
    public List<int> Blows { get; } = [];

    public int StruckThings { get; private set; }

    /// <summary>To whom the character has turned last.</summary>
    public int TurnedTo { get; private set; }

    /// <summary>The skill that it names when a held one is let go.</summary>
    public int Reached { get; set; }

    /// <summary>
    /// Computed anew at each read. The responses read it after Say is awaited, so the six seconds
    /// run from the answer and not from the question.
    /// </summary>
    private static DateTime CoolEnd => NetworkDevice.Now.AddSeconds(CoolSeconds);

    public override void NormalAttack(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId, int attackID) => Blows.Add(attackID);

    public override void CharacterTarget(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId) => TurnedTo = targetNetworkSceneId;

    public override void PropDamage(NetworkSceneId network_scene_id, NetworkSceneId target_network_scene_id) => StruckThings++;

    public override async ValueTask<TwowayResponseObject_GuardianUseActive__> GuardianUseActive() => new() { ret__ = await Say("guardian") };

    public override async ValueTask<TwowayResponseObject_CharacterEvade__> CharacterEvade(NetworkSceneId networkSceneId) => new() { ret__ = await Say("dodge") };

    public override async ValueTask<TwowayResponseObject_PlayerDevelopSkill_OnTouchPhaseBegan__> PlayerDevelopSkill_OnTouchPhaseBegan(
        NetworkSceneId networkSceneID, short skillSetId) => new() { ret__ = await Say("press"), setCoolTime = CoolEnd };

    /// <summary>
    /// The link count becomes part of the noted word, so a count of 2 is found in Asked as "link
    /// 2".
    /// </summary>
    public override async ValueTask<TwowayResponseObject_PlayerCallSkill_OnTouchPhaseBegan__> PlayerCallSkill_OnTouchPhaseBegan(
        NetworkSceneId networkSceneID, short skillSetId, byte skillLinkCount) => new() { ret__ = await Say("link " + skillLinkCount), setCoolTime = CoolEnd };

    /// <summary>
    /// The press of a held skill brings back a start time only; the end of the cool time comes with
    /// the release.
    /// </summary>
    public override async ValueTask<TwowayResponseObject_PlayerChargingSkill_OnTouchPhaseBegan__> PlayerChargingSkill_OnTouchPhaseBegan(
        NetworkSceneId networkSceneID, short skillSetId) => new() { ret__ = await Say("charge"), startTime = NetworkDevice.Now };

    /// <summary>
    /// Initialisers run in written order, so Reached is read after the answer; a value set in
    /// Meanwhile still counts.
    /// </summary>
    public override async ValueTask<TwowayResponseObject_PlayerChargingSkill_OnTouchPhaseEnded__> PlayerChargingSkill_OnTouchPhaseEnded(
        NetworkSceneId networkSceneID, short skillSetId) => new() { ret__ = await Say("release"), skillId = Reached, setCoolTime = CoolEnd };

    public override async ValueTask<TwowayResponseObject_PlayerChannelingSkill_OnTouchPhaseBegan__> PlayerChannelingSkill_OnTouchPhaseBegan(
        NetworkSceneId networkSceneID, short skillSetId) => new() { ret__ = await Say("channel"), startTime = NetworkDevice.Now };

    public override async ValueTask<TwowayResponseObject_PlayerChannelingSkill_OnTouchPhaseEnded__> PlayerChannelingSkill_OnTouchPhaseEnded(
        NetworkSceneId networkSceneID, short skillSetId) => new() { ret__ = await Say("end"), skillId = Reached, setCoolTime = CoolEnd };

    /// <summary>Answers with a later frame.</summary>
    private async Task<eSERVER_ERROR> Say(string question)
    {
        Asked.Add(question);
        // Without this the whole answer would come inside the caller's own call, and nothing could
        // happen between question and answer.
        await Task.Yield();
        Meanwhile?.Invoke();
        // The throw leaves through the awaiting override, so its caller gets a failed task and no
        // response object.
        return Answer ?? throw new IOException("The connection broke.");
    }
}
