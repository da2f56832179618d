/*
 * Copies table rows into a character's stat, battle and movement parts, with one entry method each
 * for players, monsters, mercenaries and guardian runners. A player goes from SetPlayerDataTable
 * through SetPlayerLevelFromDataTable to UpdateLevelTableInfo, which can also be called alone when
 * just the level changes. Attacks, skills and conduct are handed on to AttackInfoHelper,
 * SkillInfoHelper and SetAiInfosFromDataTable. The results are written to the owner, so a later
 * call overwrites what an earlier one set.
 */
using System.Numerics;
using MultiGame;
using TBL.MonsterLevelTable;
using TBL.PathInfoTable;
using TBL.PlayerTable;
using EffectRow = TBL.EffectInfoTable.EffectInfo;
using GuardianRow = TBL.Guardian.Guardian;
using LevelRow = TBL.PlayerLevelTable.Character;
using MercenaryRow = TBL.Mercenary.Mercenary;
using MonsterAttackInfo = TBL.MonsterTable.AttackInfo;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Sets a character up from the rows of its kind: numbers, attacks, skills, conduct. What the tables lack stays as it is.</summary>
public static partial class CharacterInfoHelper
{
    /// <param name="netPlayer">What the server says of the player; without it the character begins at level 1.</param>
    /// <param name="useFullAi">Lets the character do everything by itself.</param>
    public static void SetPlayerDataTable(Player owner, Character row, NetPlayer? netPlayer, bool useFullAi)
    {
        SetPlayerControlInfoFromDataTable(owner, row.PlayerControlInfo_ID);
        if (TBL.PlayerTable.AttackInfo.Map_.TryGetValue(row.ClassType, out var attacks)) AttackInfoHelper.Create(owner, attacks.PVE_Attack_Info);

        // Only a Varnoth that the server has described starts in the Attack posture; without
        // netPlayer even that class gets None.
        var hasPosture = netPlayer is not null && row.ClassType == eCharacterClassType.Varnoth;
        SkillInfoHelper.Create(owner, row.ClassType, hasPosture ? eCharacterPostureType.Attack : eCharacterPostureType.None);
        SetAiInfosFromDataTable(owner, useFullAi ? row.FullAi_ID : row.Ai_ID);
        SetPlayerLevelFromDataTable(owner, row, netPlayer?.level ?? 1);
    }

    /// <summary>A level above the last one counts as the last.</summary>
    public static void SetPlayerLevelFromDataTable(Commander owner, Character? row, short characterLevel)
    {
        // Without a row nothing changes, not even the level.
        if (row is null) return;
        owner.tableIDX = (int)row.ClassType;
        owner.characterClass = row.ClassType;
        owner.Movement.IsFixture = row.isFixture;
        owner.Battle.useKnockBackRotating = row.useKnockBackRotating;
        owner.Battle.isKnockBackImmune = row.isKnockBackImmune;
        owner.Battle.isHitMotionImmune = row.isHitMotionImmune;
        owner.Battle.reviveDistance = row.ReviveDistance;
        owner.Battle.attackInterval = 0;
        // Levels below 1 are stored as 1. This value lasts only when the class has no level rows,
        // because UpdateLevelTableInfo writes the level of the row it is given.
        owner.Stat.level = Math.Max((short)1, characterLevel);

        var levels = Array.FindAll(LevelRow.Array_, level => level.ClassType == row.ClassType);
        // The row is picked by its place among those of the class, not by its Level, so they have
        // to stand in rising order from level 1 without gaps. With 60 rows, level 1 takes index 0,
        // level 75 is clamped from 74 to 59, and level 0 from -1 to 0.
        if (levels.Length > 0) UpdateLevelTableInfo(owner, levels[Math.Clamp(characterLevel - 1, 0, levels.Length - 1)]);
    }

    /// <summary>Puts the numbers of a level in the place of the last one's.</summary>
    public static void UpdateLevelTableInfo(Commander owner, LevelRow row)
    {
        var stat = owner.Stat;
        stat.level = row.Level;
        stat.UpdateBaseStat(eStatType.Max_Hp, row.HP);
        stat.UpdateBaseStat(eStatType.AttackPower, row.AttackPower);
        stat.UpdateBaseStat(eStatType.DefensePower, row.DefensePower);
        stat.UpdateBaseStat(eStatType.Critical_Rate, row.CriticalAttackPossibility);
        stat.UpdateBaseStat(eStatType.Critical_Damage_Ratio, row.CriticalAttackDamageIncreaseRatio);
        stat.UpdateBaseStat(eStatType.HP_Regen_Per_Recovery, row.HpRecovery);
        SetSpeeds(stat, row.AttackMotionSpeed, row.MovingMotionSpeed);
        // A class without an evade row keeps the evade values it had.
        if (EvadeInfo.Map_.TryGetValue(row.ClassType, out var evade))
        {
            stat.UpdateBaseStat(eStatType.Evade_Point_Max, evade.MaxEvadePoint);
            stat.EvadeUsePoint = evade.UseEvadePoint;
        }
        // Comes after the base stats, so that whatever it reads of them, such as Max_Hp, already
        // belongs to the new level.
        owner.Battle.RefreshHealthPoint();
    }

    /// <summary>False when the tables lack the type or the level. The server tells a monster's health.</summary>
    public static bool SetMonsterInfo(Commander owner, MonsterRow row, short monsterLevel)
    {
        // Number, type and level are written before the checks, so they have changed even when the
        // method returns false; speeds, conduct, attacks and AI have not.
        owner.tableIDX = row.Monster_ID;
        owner._objectType = eObjectType.MONSTER;
        owner.Stat.level = Math.Max((short)1, monsterLevel);
        // This check and the next one only ask whether a row exists; no numbers are taken from
        // either.
        if (!MonsterType.Map_.ContainsKey(row.MonsterType_ID))
        {
            Log.Error($"MonsterLevelTable.MonsterType MonsterType_ID = {row.MonsterType_ID} not found");
            return false;
        }
        if (!MonsterBaseLevel.Map_.ContainsKey(monsterLevel))
        {
            Log.Error($"MonsterLevelTable.MonsterBaseLevel Level_ID = {monsterLevel} not found");
            return false;
        }
        SetSpeeds(owner.Stat, 1, 1);
        owner.Stat.RpMaxPoint = 0;
        SetMonsterConduct(owner.Battle, row);
        owner.Movement.IsFixture = row.isFixture;
        owner.SetScale(new Vector3(row.Scale));
        // A monster without an attack row isn't a failure: its attacks and skills stay as they
        // are, its AI is still set and the result is true.
        if (MonsterAttackInfo.Map_.TryGetValue(row.Monster_ID, out var attacks))
        {
            AttackInfoHelper.Create(owner, attacks.Attack_Info);
            SkillInfoHelper.Create(owner, attacks.Skill_Info);
        }
        SetAiInfosFromDataTable(owner, row.Ai_ID);
        return true;
    }

    /// <summary>
    /// Takes the level as the row has it, with no lower limit, and sets up attacks and AI but no
    /// skills. Health isn't set here either.
    /// </summary>
    public static void SetMercenaryInfo(Commander owner, MercenaryRow row)
    {
        owner._objectType = eObjectType.MERCENARY;
        owner.tableIDX = row.ID;
        owner.Stat.level = row.Level;
        SetSpeeds(owner.Stat, 1, 1);
        owner.Battle.attackInterval = row.AttackInterval;
        AttackInfoHelper.Create(owner, row.PVE_Attack_Info);
        SetAiInfosFromDataTable(owner, row.Ai_ID);
    }

    /// <summary>Runners of the guardian race are all alike.</summary>
    public static void SetGuardianRunnerInfo(Commander owner, GuardianRow row)
    {
        owner._objectType = eObjectType.GUARDIAN_RUNNER;
        owner.tableIDX = row.ID;
        // Health is fixed at 1000 whatever the row says; the row gives nothing but the number
        // under which the runner is known.
        owner.Stat.UpdateBaseStat(eStatType.Max_Hp, 1000);
        SetSpeeds(owner.Stat, 1, 1);
    }

    /// <summary>Takes over where an effect sits on a body.</summary>
    public static void ApplyEffectInfo(EffectInfo? effectInfo, EffectRow? row)
    {
        // If either side is missing, the effect keeps what it had.
        if (effectInfo is null || row is null) return;
        effectInfo.isTargetBased = row.isTargetBased;
        effectInfo.effectAnchorType = row.effectAnchorType;
        effectInfo.isPersistentParentAnchor = row.isPersistentParentAnchor;
        effectInfo.effectTargetAnchorType = row.effectTargetAnchorType;
        effectInfo.isPersistentParentTargetAnchor = row.isPersistentParentTargetAnchor;
        effectInfo.effectResourcePath = row.effectResourcePath;
    }

    /// <summary>The model of a body; empty when there is no such body.</summary>
    public static string GetCharacterResourceFolderPath(int characterResourcePathId) =>
        CharacterPath.Map_.GetValueOrDefault(characterResourcePathId)?.Path ?? "";

    /// <summary>
    /// Both are base values of ratio stats. Monsters, mercenaries and runners pass 1 for each,
    /// while players pass the numbers of their level row.
    /// </summary>
    private static void SetSpeeds(CharacterStat stat, float attack, float moving)
    {
        stat.UpdateBaseStat(eStatType.Attack_Speed_Ratio, attack);
        stat.UpdateBaseStat(eStatType.Moving_Speed_Ratio, moving);
    }

    private static void SetMonsterConduct(CharacterBattle battle, MonsterRow row)
    {
        battle.useKnockBackRotating = row.useKnockBackRotating;
        battle.isHitMotionImmune = row.isHitMotionImmune;
        // Set to 0 outright, whereas a player gets this distance from its row.
        battle.reviveDistance = 0;
        battle.IsOffensive = row.IsOffensive;
        battle.ActiveRange = row.ActiveRange;
        battle.UseHitEffectAnchor = row.UseHItEffectAnchor;
        battle.AttackScale = row.AttackScale;
        battle.attackInterval = row.AttackInterval;
        // For these two ranges a 0 in the row means that the battle's present value stays. The
        // fields above have no such exception: a 0 in ActiveRange is copied as 0.
        if (row.WanderRange != 0) battle.WanderRange = row.WanderRange;
        if (row.SearchRange != 0) battle.SearchRange = row.SearchRange;
    }
}
