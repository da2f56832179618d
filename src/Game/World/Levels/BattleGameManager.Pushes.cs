/*
 * Plays out on this client the fight that the channel reports: damage, skills, resistances, aggro,
 * phases, targets and level-ups. Handlers look up the characters by scene id and write the sent
 * values into their Battle, AI or target fields. For damage the state is settled first; IsShown
 * then decides by distance, involvement and option whether ShowWound and the damage number follow.
 * Skipping the display therefore never skips health, shield, push or statistics.
 */
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;
using UIExtension;

namespace Game;

// What the channel tells of the fight. Who is gone is passed over; texts are skipped where nothing shows them.
public partial class BattleGameManager
{
    /// <summary>Beyond this share of the distance at which a body is drawn nobody sees its wounds.</summary>
    private const float WoundsSeen = 0.5f, WarningsSeen = 0.8f;
    /// <summary>
    /// The target id by which OnNetAggroTarget tells a monster that let go from one whose target is
    /// merely not found.
    /// </summary>
    private const int Nobody = -1;

    /// <summary>
    /// Null while no text widget lives, hence the conditional calls on it.
    /// </summary>
    private static TextEffectManagerWidget? Numbers => Ingame.TextEffectManager.Live();

    /// <summary>Somebody was hit: health, flinch, push, sparks and number, all at once.</summary>
    public void OnNetPlayerDamage(
        int defenderId, int attackerId, eAttackDamageType type, int damage, bool isCritical, int attackMotionLayer, int attackId, int effectId,
        HealthPoint remainHealthPoint, byte remainShield, KnockBackData knockback)
    {
        // A defender already below 1 health is passed over, so a late blow adds nothing to the
        // statistics and pushes nobody.
        if (Find<Commander>(defenderId) is not { } defender || defender.Battle.HealthPoint < 1) return;
        var attacker = Find<Commander>(attackerId);
        var battle = defender.Battle;
        // Kept so that damage and real loss can be counted apart: a blow of 450 against 300 health
        // that leaves 0 gives AddDamage 450 and 300.
        var before = battle.HealthPoint;
        battle.HealthPoint = remainHealthPoint;
        CommanderStatistic.AddDamage(attacker, defender, damage, before - battle.HealthPoint);
        battle.SetShieldPoint(remainShield, battle.MaxShieldPoint);
        battle.LocalDamage(attacker, attackMotionLayer);
        battle.KnockBack(attacker, knockback);
        // Whoever is thrown out of the arena is gone, also where nobody shows how.
        if (type == eAttackDamageType.PvPRingOut) defender.FindQXComponent<QXCharActionPVPHonorDeath>()?.SetRingOut();
        if (IsShown(defender, attacker))
        {
            // False leaves the whole method, so a ring-out shows neither the critical effect nor a
            // number.
            if (!ShowWound(defender, attacker, type, attackId, effectId)) return;
            if (isCritical && attacker is Player striker) battle.WeaponHitEffect(striker);
        }
        if (damage >= 1) Numbers?.AddNormalDamageText(attacker, defender, isCritical, damage);
    }

    /// <summary>Somebody else uses a skill.</summary>
    public void OnNetPlayerUseSkill(int sceneId, int skillId, DateTime time)
    {
        // The own character is left out: a skill of its own must not be set a second time by the
        // channel's word.
        if (Find<Commander>(sceneId) is not { } character || character == LocalPlayer) return;
        var skill = character.Battle.FindSkill(skillId);
        if (character is Player)
        {
            // FindSkill may come back empty; for a player that null is stored too, whereas a
            // monster's branch asks for a skill first.
            character.Battle.currentSkill = skill;
            character.Anim?.SetAnimatorBool(CharacterAnimatorHash.ForceLooping, true, isPassAuth: true);
        }
        else if (character.IsMonster && skill is not null)
        {
            // The distance limits only the indicator on the ground; the state text and a boss's
            // casting are shown from afar as well.
            if (skill.Info._tblSkill?.IndicatorType == eIndicatorType.Normal && character.GetActorObject()?.IsInEffectDistance(WarningsSeen) == true)
                character.PlayIndicator(skill, false, true);
            character.Battle.ShowSkillStateMessageText(skill);
            if (character.IsBoss) character.Battle.ShowCasting(skill);
        }
    }

    /// <summary>They refill here as on the server, which is behind: only its first word and what was spent count.</summary>
    public void OnNetPlayerUpdateEvadePoint(int remain)
    {
        // The first message is taken whatever it says. After that, with 2 points here, a 3 or a 2
        // is ignored and a 1 is taken.
        if (LocalPlayer?.Battle is not { } battle || battle.EvadePointUpdateStart && remain >= battle.EvadePoint) return;
        battle.EvadePointUpdateStart = true;
        battle.EvadePoint = remain;
    }

    public void OnPropDamage(int propId, int attackerId, HealthPoint remainHealthPoint) => Find<QXDestroyProp>(propId)?.OnDamage(remainHealthPoint);

    public void OnNetWarningMessage(int sceneId, int messageID, string characterName, float sustainTime, float blinkCycleTime, bool clearPrevTexts) =>
        Find<Commander>(sceneId)?.AddScreenMessageText(
            InGameTextMsgType.Game, TextExtension.GetMessageText(messageID, characterName), sustainTime, blinkCycleTime, clearPrevTexts);

    /// <summary>
    /// The kind of buff is not looked at; the text depends on the immunity flag alone.
    /// </summary>
    public void OnActiveBuffResistance(int sceneId, eActiveBuffType type, bool resistanceImmune) => ShowResistance(sceneId, resistanceImmune);

    public void OnKnockBackResistance(int sceneId, eKnockBackMotionType type, bool resistanceImmune) => ShowResistance(sceneId, resistanceImmune);

    public void OnAttackDamageEvasion(int targetId, int attackId)
    {
        if (Find<Commander>(targetId) is { } target) Numbers?.AddAttackEvasionText(target);
    }

    /// <summary>A monster that gives up has a hold of nobody any more.</summary>
    public void OnNetAggroTarget(int sceneId, int targetId)
    {
        if (Find<Commander>(sceneId) is not { Stat.HasAuthority: false } character) return;
        // An id that is neither found nor -1 changes nothing: a monster told to chase a missing 57
        // keeps its former target.
        if (Find<Commander>(targetId) is { } target) character.AggroTarget = target;
        else if (targetId == Nobody) (character.AggroTarget, character.TargetCharacter) = (null, null);
    }

    public void HandleAIPhaseChanged(int sceneId, int phaseIndex)
    {
        if (Find<Commander>(sceneId)?.AiController.Live() is not { } mind) return;
        // Must be stored before the call below, which is given no index of its own.
        mind.NetworkPhaseIndex = phaseIndex;
        mind.OnPhaseChangedFromNetwork();
    }

    public void OnSkillTargetGournd(int emitterId, int skillId, List<Vector3> positions)
    {
        if (Find<Commander>(emitterId)?.Battle is { } battle && battle.FindSkill(skillId) is { } skill) battle.SetTargetGround(skill, positions);
    }

    /// <summary>Who is gone leaves his place empty.</summary>
    public void OnSkillTargetCommander(int emitterId, int skillId, List<NetworkSceneId>? targets)
    {
        // Targets not found stay in the list as null, so the order and count sent are kept and
        // SetTargetCharacter has to cope with gaps.
        if (targets is not null && Find<Commander>(emitterId)?.Battle is { } battle && battle.FindSkill(skillId) is { } skill)
            battle.SetTargetCharacter(skill, targets.ConvertAll(id => Find<Commander>(id)!));
    }

    /// <summary>
    /// A target that is not found is passed on as null, not skipped.
    /// </summary>
    public void OnRangeTargetCommander(int emitterId, int attackId, int targetId) =>
        Find<Commander>(emitterId)?.SetTargetCharacter(Find<Commander>(targetId), false, false);

    public virtual void OnOtherCharacterLevelUp(int sceneId, int level)
    {
        if (Find<Commander>(sceneId) is not { } character) return;
        TakeLevel(character, level);
        Celebrate(character);
    }

    /// <summary>False for who was thrown out of the arena: there is no wound to count.</summary>
    private static bool ShowWound(Commander defender, Commander? attacker, eAttackDamageType type, int attackId, int effectId)
    {
        // Comes before the ring-out check, so a player's special effect is seen on that blow too.
        if (effectId > 0 && attacker is Player player) defender.Battle.SpecialHitEffect(player, effectId);
        if (type == eAttackDamageType.PvPRingOut) return false;
        // Counts as shown without any hit effect, so the number still appears.
        if (type == eAttackDamageType.None) return true;
        // Needs a living attacker, since the place is worked out from where he stands.
        if (attackId > 0 && attacker) attacker.Battle.HitEffect(attackId, PlaceOfWound(defender, attacker), defender.NetworkSceneId, attacker.NetworkSceneId);
        if (defender.IsRender) defender.Battle.ActivateDamageEffect();
        return true;
    }

    /// <summary>On the side of the body from which the blow came.</summary>
    private static Vector3 PlaceOfWound(Commander defender, Commander attacker)
    {
        var chest = defender.GetActorObject()?.FindEffectAnchor(eEffectAnchorType.CHEST).Live() ?? defender.TF;
        // A path without a row gives 0, which puts the effect right at the chest.
        var offset = CharacterPath.Map_.GetValueOrDefault(defender._pathID)?.OffsetHitEffect ?? 0;
        if (offset <= 0 || defender.Collider.Live() is not { } collider) return chest.Position;
        // Height is dropped from the direction, so the spot stays level with the chest. A radius
        // of 0.5 and an offset of 0.8 move it 0.4 towards the attacker.
        return chest.Position + ((attacker.TF.Position - defender.TF.Position) with { Y = 0 }).Unit() * (collider.Radius * offset);
    }

    /// <summary>Fights of others may be kept quiet by an option.</summary>
    private bool IsShown(Commander defender, Commander? attacker) =>
        defender.GetActorObject()?.IsInEffectDistance(WoundsSeen) == true
        && (LocalPlayer is { } own && (own == defender || own == attacker)
            || Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.OtherUserEffect) == 1);

    private static void ShowResistance(int sceneId, bool isImmune)
    {
        if (Find<Commander>(sceneId) is { } character) Numbers?.AddCrowdControlResistance(character, isImmune);
    }
}
