using System.Numerics;
using MultiGame;
using TBL.PlayerSkill;
using TBL.PlayerSkillLevel;

namespace Service;

internal sealed partial class FieldSession
{
    private static readonly TimeSpan s_coolDown = TimeSpan.FromSeconds(3);

    public override void PlayerCallSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId, byte skillLinkCount,
        Delegate_PlayerCallSkill_OnTouchPhaseBegan__out__ return_action__, Current current__) => return_action__(Cast(networkSceneID), CoolAgain(skillSetId, skillLinkCount));

    public override void PlayerDevelopSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerDevelopSkill_OnTouchPhaseBegan__out__ return_action__, Current current__) => return_action__(Cast(networkSceneID), CoolAgain(skillSetId, 1));

    public override void PlayerChargingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChargingSkill_OnTouchPhaseBegan__out__ return_action__, Current current__) => return_action__(Cast(networkSceneID), Service.Now);

    public override void PlayerChargingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChargingSkill_OnTouchPhaseEnded__out__ return_action__, Current current__) =>
        return_action__(Cast(networkSceneID), Find(skillSetId, 1)?.TriggerSkillID ?? 0, CoolAgain(skillSetId, 1));

    public override void PlayerChannelingSkill_OnTouchPhaseBegan(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChannelingSkill_OnTouchPhaseBegan__out__ return_action__, Current current__) => return_action__(Cast(networkSceneID), Service.Now);

    public override void PlayerChannelingSkill_OnTouchPhaseEnded(NetworkSceneId networkSceneID, short skillSetId,
        Delegate_PlayerChannelingSkill_OnTouchPhaseEnded__out__ return_action__, Current current__) =>
        return_action__(Cast(networkSceneID), Find(skillSetId, 1)?.TriggerSkillID ?? 0, CoolAgain(skillSetId, 1));

    public override void CharacterUseSkill(NetworkSceneId networkSceneId, int skillIdInfoIndex, Vector3 targetPosition, Current current__)
    {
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
        if (IsMine(networkSceneId)) _channel.Tell(client => client.CharacterTarget(networkSceneId, targetNetworkSceneId), except: this);
    }

    private eSERVER_ERROR Cast(NetworkSceneId caster) => IsMine(caster) && IsAlive ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE;

    private DateTime CoolAgain(short family, int link)
    {
        var skill = TBL.Skill.SkillInfo.Map_.GetValueOrDefault(Find(family, link)?.TriggerSkillID ?? 0);
        return Service.Now + (skill is { coolTime: > 0 } ? TimeSpan.FromSeconds(skill.coolTime) : s_coolDown);
    }

    /// <summary>The learned level of a skill of a family.</summary>
    private Info? Find(short family, int link)
    {
        var skill = Array.Find(Skill.Array_, row => row.PlayerSkillFamilyID == family && row.SkillLinkCount == link && row.ClassType == Tables.class_type);
        var level = skill == null ? 0 : Tables.skillList.Find(learned => learned.id == skill.PlayerSkillID)?.level ?? 1;
        return skill == null ? null : Array.Find(Info.Array_, row => row.PlayerSkillID == skill.PlayerSkillID && row.Level == level);
    }
}
