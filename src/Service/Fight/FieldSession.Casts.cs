/*
 * Takes what a client reports of the skills of the characters it moves, its own or a bot. Presses,
 * holds and the release of a charge go through Use, which checks the caster, lets his Casts decide
 * and shows a granted cast to the others; Answer then makes the reply from the cast or from null.
 * The release of a channel goes to Casts directly. The remaining calls decide nothing about a
 * skill: once IsMine agrees, they are passed on to everybody but the sender, and only
 * CharacterTarget also starts or ends talks and films.
 */
using System.Numerics;
using MultiGame;

namespace Service;

internal sealed partial class FieldSession
{
    public override void PlayerCallSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, byte skillLinkCount,
        Delegate_PlayerCallSkill_OnTouchPhaseBegan__out__ return_action__, Current current__)
    {
        var cast = Use(networkSceneID, casts => casts.Press(skillSetId, skillLinkCount));
        return_action__(Answer(cast), cast?.CoolEnd ?? default);
    }

    public override void PlayerDevelopSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerDevelopSkill_OnTouchPhaseBegan__out__ return_action__, Current current__)
    {
        var cast = Use(networkSceneID, casts => casts.Press(skillSetId));
        return_action__(Answer(cast), cast?.CoolEnd ?? default);
    }

    public override void PlayerChargingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChargingSkill_OnTouchPhaseBegan__out__ return_action__, Current current__)
    {
        // Others learn nothing of the charge yet: place, message and buffs wait until the release
        // goes through Use with isShown left true.
        var cast = Use(networkSceneID, casts => casts.Hold(skillSetId, isChannel: false), isShown: false);
        return_action__(Answer(cast), cast?.Begin ?? default);
    }

    public override void PlayerChargingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChargingSkill_OnTouchPhaseEnded__out__ return_action__, Current current__)
    {
        // Unlike the end of a channel this passes the checks of Use, so whoever is stunned or
        // silenced at that moment gets FAILURE_IGNORE and Casts hears of no release.
        var cast = Use(networkSceneID, casts => casts.Release(skillSetId, isChannel: false));
        return_action__(Answer(cast), cast?.Skill.Skill_ID ?? 0, cast?.CoolEnd ?? default);
    }

    public override void PlayerChannelingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChannelingSkill_OnTouchPhaseBegan__out__ return_action__, Current current__)
    {
        // A channel works from the first touch, so its buffs spread here and not at the release.
        var cast = Use(networkSceneID, casts => casts.Hold(skillSetId, isChannel: true));
        return_action__(Answer(cast), cast?.Begin ?? default);
    }

    public override void PlayerChannelingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChannelingSkill_OnTouchPhaseEnded__out__ return_action__, Current current__)
    {
        // Also for who was stunned meanwhile: it cools all the same.
        var cast = Driven(networkSceneID)?.Casts.Release(skillSetId, isChannel: true);
        // Without a cast the client gets the failure with skill 0 and a default time.
        return_action__(Answer(cast), cast?.Skill.Skill_ID ?? 0, cast?.CoolEnd ?? default);
    }

    public override void CharacterUseSkill(NetworkSceneId networkSceneId, int skillIdInfoIndex, Vector3 targetPosition, Current current__)
    {
        // Read once, outside the lambda, so that all clients are told the same time.
        var now = Service.Now;
        if (IsMine(networkSceneId)) _channel.Tell(client => client.OnCharacterUseSkill(networkSceneId, skillIdInfoIndex, now), except: this);
    }

    public override void CharacterActivateSkill(NetworkSceneId networkSceneId, int skillInfoIndex, Vector3 targetPosition, Current current__)
    {
        var now = Service.Now;
        if (IsMine(networkSceneId)) _channel.Tell(client => client.OnCharacterActivateSkill(networkSceneId, skillInfoIndex, now), except: this);
    }

    public override void CharacterDeactivateSkill(NetworkSceneId networkSceneId, int skillInfoIndex, Current current__)
    {
        var now = Service.Now;
        if (IsMine(networkSceneId)) _channel.Tell(client => client.OnCharacterDeactivateSkill(networkSceneId, skillInfoIndex, now), except: this);
    }

    public override void SkillTargetCommander(NetworkSceneId emitter, int skill_id, List<NetworkSceneId> network_scene_ids, Current current__)
    {
        if (IsMine(emitter)) _channel.Tell(client => client.SkillTargetCommander(emitter, skill_id, network_scene_ids), except: this);
    }

    public override void SkillTargetGround(NetworkSceneId emitter, int skill_id, List<Vector3> postitions, Current current__)
    {
        if (IsMine(emitter)) _channel.Tell(client => client.SkillTargetGround(emitter, skill_id, postitions), except: this);
    }

    public override void CharacterTarget(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId, Current current__)
    {
        if (!IsMine(networkSceneId)) return;
        // Only the player's own character talks or watches; a bot's target is merely passed on.
        if (networkSceneId == SceneId) TurnTo(targetNetworkSceneId);
        _channel.Tell(client => client.CharacterTarget(networkSceneId, targetNetworkSceneId), except: this);
    }

    /// <summary>Whoever turns to somebody who does not fight talks to him; who turns to himself hears a voice, or sees a film.</summary>
    private void TurnTo(NetworkSceneId whom)
    {
        if (whom == SceneId) Hero.Spectator.BeginFilm();
        else Hero.Spectator.End();
        // && binds first: it is either the own number, or a positive one that belongs to no
        // fighter. Number 0 and any fighter end the talk. Going from one speaker to the next does
        // not renew the time, as Begin first ends the running talk: after ten of thirty minutes,
        // twenty are left.
        if (whom == SceneId || whom > 0 && _channel.FindFighter(whom) == null) Hero.Conversation.Begin();
        else Hero.Conversation.End();
    }

    /// <summary>A skill still cools, or somebody is stunned: no reason for a message amid the fight.</summary>
    private static eSERVER_ERROR Answer(Cast? cast) => cast == null ? eSERVER_ERROR.FAILURE_IGNORE : eSERVER_ERROR.SUCCESS;

    /// <param name="isShown">The cast begins to work now, and others see it.</param>
    private Cast? Use(NetworkSceneId caster, Func<Casts, Cast?> ask, bool isShown = true)
    {
        // All of this comes before ask, so that a refused touch changes nothing in Casts.
        if (Driven(caster) is not { IsAlive: true, IsHeld: false } fighter || IsAway || fighter.Buffs.Has(eActiveBuffType.Silent)) return null;
        var cast = ask(fighter.Casts);
        // Stands before the check of isShown, so beginning to charge counts as an act too; a bot's
        // cast does not.
        if (cast != null && caster == SceneId) Hero.Act();
        if (cast == null || !isShown) return cast;
        // For a charged skill this is where it was let go, not where the charging began.
        cast.Place = fighter.Position;
        var skill = cast.Skill;
        _channel.Tell(client => client.OnCharacterUseSkill(caster, skill.Skill_ID, cast.Begin), except: this);
        Buffs.Spread(fighter, _channel, skill.BuffGroupID, skill.BuffGroupApplyID, BuffGain.Of(cast.Level));
        Buffs.Spread(fighter, _channel, skill.DebuffGroupID, skill.DebuffGroupApplyID, BuffGain.Of(cast.Level));
        return cast;
    }
}
