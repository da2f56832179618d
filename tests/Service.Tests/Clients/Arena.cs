/*
 * Supplies the rows, scene objects and numbers of a small world for fight tests. SetRows writes
 * the tables for attacks, skills, buffs and revival, while Monsters, Places, Hunters and Scene are
 * only returned, so whoever builds the world has to put them in. Everything is joined by number: a
 * place names a monster row, that row's number leads to its attacks, and these lead to hit shapes,
 * debuffs and reactions. A number changed in one table must therefore change in each table that
 * refers to it.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using TBL.AiInfoTable;
using TBL.BattleConditionTable;
using TBL.Buff;
using TBL.MonsterTable;
using TBL.PlayerSkillLevel;
using TBL.PlayerTable;
using TBL.RevivalTable;
using TBL.Skill;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>A field of the small world with something of everything that fights have. Players arrive at (1, 0, 2).</summary>
internal static class Arena
{
    /// <summary>The second is full of monsters that hunt whoever comes.</summary>
    public const int Zone = 4, Crowd = 5;

    /// <summary>The same as the first, but nobody may help another up.</summary>
    public const int Lonely = 6;

    /// <summary>Shows a cut scene to who enters, beside the brute.</summary>
    public const int Stage = 71;

    /// <summary>
    /// Shares the table row of the other barrel but has its own scene number. It stands 1 from the
    /// brute, so whoever comes to it is inside the brute's SearchRange of 2.5.
    /// </summary>
    public const int BarrelOfBrute = 72;

    /// <summary>
    /// Scene numbers, not table rows, and the row can't be computed from them: Brute 63 is of row
    /// 763, but Spark 64 is of row 765 and Bouncer 74 of row 771. Places also takes 70 and 80 for
    /// two more posts, so a new number must avoid those as well as 71 and 72.
    /// </summary>
    public const int Post = 60, Guard = 61, Boss = 62, Brute = 63, Spark = 64, Examiner = 65, Spinner = 66, Ponderer = 67, Rover = 69, Bouncer = 74;

    /// <summary>Attacks of players: a stroke for two, and those of the skills of the same numbers.</summary>
    public const int Stroke = 10001, Daze = 10002, Push = 101, Taunt = 104, Chain = 111, Charge = 121, Dash = 1000;

    /// <summary>How long who is stunned cannot act.</summary>
    public static readonly TimeSpan Stun = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Only 763, 764 and 771 are offensive. Brute and Bouncer stand 90 and 300 from where players
    /// arrive, far beyond their SearchRange of 2.5 and 8, so a test meets them only by going there.
    /// Ai_ID leads to the phases of 762 and 766, and to the death attack of 765.
    /// </summary>
    public static string[] Monsters =>
    [
        "Monster_ID=760 isTargetPossible=1 isFixture=1 MonsterType_ID=1",
        "Monster_ID=761 isTargetPossible=1 MonsterType_ID=1 AttackInterval=0.5 RunSpeed=4 ActiveRange=90 WanderRange=0.1 AttackScale=1",
        "Monster_ID=763 isTargetPossible=1 MonsterType_ID=1 AttackInterval=3 IsOffensive=1 SearchRange=2.5 ActiveRange=90 isFixture=1",
        "Monster_ID=764 isTargetPossible=1 MonsterType_ID=1 AttackInterval=2 IsOffensive=1 SearchRange=30 ActiveRange=90 RunSpeed=4",
        "Monster_ID=765 isTargetPossible=1 MonsterType_ID=3 isFixture=1 Ai_ID=2 MonsterDropBroadcast=1",
        "Monster_ID=766 isTargetPossible=1 MonsterType_ID=1 isFixture=1 ActiveRange=90 Ai_ID=3",
        "Monster_ID=762 isTargetPossible=1 MonsterType_ID=2 AttackInterval=0.5 RunSpeed=4 ActiveRange=90 Ai_ID=1 isFixture=1",
        "Monster_ID=767 isTargetPossible=1 MonsterType_ID=1 AttackInterval=0.2 ActiveRange=90 isFixture=1",
        "Monster_ID=768 isTargetPossible=1 MonsterType_ID=1 ActiveRange=90 isFixture=1",
        "Monster_ID=770 isTargetPossible=1 MonsterType_ID=2 AttackInterval=2 ActiveRange=10 RunSpeed=4",
        "Monster_ID=771 isTargetPossible=1 MonsterType_ID=1 IsOffensive=1 SearchRange=8 ActiveRange=10 RunSpeed=4",
    ];

    /// <summary>
    /// Built anew at each read, so a changed object does not show up in the next read. The three
    /// posts stand side by side, 2 ahead of the arrival point, close enough for one stroke with its
    /// reach of 3. The others keep at least 30 from each other along x, so that a fight with one
    /// leaves its neighbours out of reach.
    /// </summary>
    public static List<LDObjectBase> Places =>
    [
        Place(Post, 760, new Vector3(1, 0, 4)), Place(Post + 10, 760, new Vector3(2, 0, 4)), Place(Post + 20, 760, new Vector3(0, 0, 4)),
        Place(Guard, 761, new Vector3(31, 0, 2)), Place(Boss, 762, new Vector3(61, 0, 2)), Place(Brute, 763, new Vector3(91, 0, 2)),
        Place(Spark, 765, new Vector3(121, 0, 2)), Place(Examiner, 766, new Vector3(151, 0, 2)), Place(Spinner, 767, new Vector3(181, 0, 2)), Place(Ponderer, 768, new Vector3(211, 0, 2)),
        Place(Rover, 770, new Vector3(271, 0, 2)), Place(Bouncer, 771, new Vector3(301, 0, 2)),
        new LDSpawnObject { _networkSceneID = SmallWorld.Barrel, _objectType = eObjectType.PROP, _tblID = SmallWorld.Barrel, _active = true },
        new LDSpawnObject { _networkSceneID = BarrelOfBrute, _objectType = eObjectType.PROP, _tblID = SmallWorld.Barrel, _active = true, _position = new Vector3(91, 0, 3) },
        new LDObjectTriggerBox { _networkSceneID = Stage, _active = true, _position = new Vector3(91, 0, 3) },
    ];

    /// <summary>
    /// Fires through the trigger box numbered Stage, which Places puts at (91, 0, 3), so the two
    /// must keep the same number.
    /// </summary>
    public static LDConditionTrigger Scene =>
        new() { _triggerObject = Stage, _type = eLDCondtionType.ConditionalOnlyMe, _operates = [new LDOperateCutScene { _tblID = 1 }] };

    /// <summary>
    /// A grid of ten by ten, 3 apart, with the numbers 100 to 199. The integer division picks the
    /// line: i = 27 gives x = 7 * 3 - 13 = 8 and z = 2 * 3 + 5 = 11. The first line is at z = 5, so
    /// nobody stands on the arrival point at z = 2.
    /// </summary>
    public static List<LDObjectBase> Hunters => [.. Enumerable.Range(0, 100).Select(static i => Place(100 + i, 764, new Vector3(i % 10 * 3 - 13, 0, i / 10 * 3 + 5)))];

    /// <summary>
    /// Follow the boss to see how the rows hang together: monster 762 has skill 7625, which is a
    /// row of Attack and of SkillInfo alike. The attack leads to hit shape 7625 and debuff group 3,
    /// the skill to summon 1. Arena's monster rows are not set here.
    /// </summary>
    public static void SetRows()
    {
        // The rates set how long a fight lasts: type 1 has 100 so that ordinary monsters outlive
        // many blows, while type 3, the spark's, has 0.1 and falls quickly.
        TableRows.Set<TBL.MonsterLevelTable.MonsterType>("id=1 HPRate=100 AttackPowerRate=1 DefensePowerRate=1", "id=2 MonsterClassType=BOSS HPRate=30 AttackPowerRate=1 DefensePowerRate=1", "id=3 HPRate=0.1", "id=4 MonsterClassType=ELITE HPRate=0.1");
        // Row 760 is not listed, so a post has nothing to strike with and serves as a plain
        // target.
        TableRows.Set<TBL.MonsterTable.AttackInfo>("Monster_id=761 Attack_Info=7612", "Monster_id=763 Attack_Info=7631", "Monster_id=764 Attack_Info=7611", "Monster_id=762 Attack_Info=7621 Skill_Info=7625", "Monster_id=765 Attack_Info=7651", "Monster_id=767 Skill_Info=7671|7672", "Monster_id=768 Skill_Info=7681", "Monster_id=769 Attack_Info=7611");
        TableRows.Set<TBL.PlayerTable.AttackInfo>($"ClassType=Varnoth PVE_Attack_Info={Stroke}|{Daze}|{Push}|{Taunt}|{Chain}|112|{Charge}|122");
        // Monsters share hit shapes through hitTypeID: 7611, 7621 and 7631 use the cone 7611, so a
        // change to it alters three attacks. The brute's 7631 has a ratio of 60 where the other
        // monsters have 1 or 2, which makes its blow the deadly one. Stroke and Daze reach two
        // targets at most, though three posts stand in front of the player.
        TableRows.Set<Attack>(
            $"Attack_ID={Stroke} triggerName=ACombo01 attackPowerRatio=1 MaxHitTargetCount=2 validMaxDistance=3",
            $"Attack_ID={Daze} triggerName=ACombo02 attackPowerRatio=1 MaxHitTargetCount=2 validMaxDistance=3 hitDebuffGroupID=3",
            $"Attack_ID={Push} triggerName=Skill01 AttackType=Skill attackPowerRatio=1 MaxHitTargetCount=8 validMaxDistance=3 Reaction_ID=1",
            $"Attack_ID={Taunt} triggerName=Skill04 AttackType=Skill attackPowerRatio=0 MaxHitTargetCount=8 validMaxDistance=90 hitDebuffGroupID=2 baseAggro=1",
            $"Attack_ID={Chain} triggerName=Skill02 AttackType=Skill attackPowerRatio=1 MaxHitTargetCount=8 validMaxDistance=3",
            $"Attack_ID={Charge} triggerName=Skill05 AttackType=Skill attackPowerRatio=1 MaxHitTargetCount=8 validMaxDistance=3",
            "Attack_ID=7611 triggerName=ACombo01 hitType=SimpleHit hitTypeID=7611 attackPowerRatio=1 MaxHitTargetCount=4",
            // The guard's: so slow that also a busy machine can step aside.
            "Attack_ID=7612 triggerName=ACombo01 hitType=SimpleHit hitTypeID=7612 attackPowerRatio=1 MaxHitTargetCount=4",
            "Attack_ID=7621 triggerName=ACombo01 hitType=SimpleHit hitTypeID=7611 attackPowerRatio=1 MaxHitTargetCount=4",
            "Attack_ID=7631 triggerName=ACombo01 hitType=SimpleHit hitTypeID=7611 attackPowerRatio=60 MaxHitTargetCount=4",
            "Attack_ID=7651 AttackApplyID=1 hitType=SimpleHit hitTypeID=7625 attackPowerRatio=1 MaxHitTargetCount=4",
            "Attack_ID=7671 triggerName=Skill01 AttackType=Skill hitType=SimpleHit hitTypeID=7671 attackPowerRatio=1 MaxHitTargetCount=4 Reaction_ID=2",
            "Attack_ID=7672 triggerName=ACombo01 AttackType=Skill hitType=SimpleHit hitTypeID=7672 attackPowerRatio=1 MaxHitTargetCount=4",
            "Attack_ID=7681 triggerName=Skill01 AttackType=Skill hitType=SimpleHit hitTypeID=7625 attackPowerRatio=1 MaxHitTargetCount=4",
            "Attack_ID=7625 triggerName=Skill01 AttackType=Skill hitType=SimpleHit hitTypeID=7625 attackPowerRatio=2 MaxHitTargetCount=4 hitDebuffGroupID=3");
        // 7612 is the cone of 7611 with TimingRatio=2, which is what slows the guard's blow. The
        // two boxes of the spinner are alike but for DirectionAngle=180, so the second hits behind
        // it.
        TableRows.Set<SimpleHit>("SimpleHitCheck_ID=7611 ColliderType=Cone WidthRatio=2 Angle=120", "SimpleHitCheck_ID=7612 ColliderType=Cone WidthRatio=2 Angle=120 TimingRatio=2", "SimpleHitCheck_ID=7625 ColliderType=Sphere WidthRatio=4",
            "SimpleHitCheck_ID=7671 ColliderType=Box DepthRatio=6 WidthRatio=2 OffsetDepthRatio=3", "SimpleHitCheck_ID=7672 ColliderType=Box DepthRatio=6 WidthRatio=2 OffsetDepthRatio=3 DirectionAngle=180");
        // NextSkillID makes the spinner go on from 7671 to 7672, half a second of casting each.
        // The ponderer casts for 5 seconds, which leaves a test time to act during the cast. Skill
        // 104 also gives its user buff group 4, besides the taunt that its attack lays on others.
        TableRows.Set<SkillInfo>(
            "Skill_ID=101 triggerName=Skill01 coolTime=6", "Skill_ID=104 triggerName=Skill04 coolTime=6 BuffGroupID=4",
            "Skill_ID=111 triggerName=Skill02 coolTime=80", "Skill_ID=112 triggerName=Skill03",
            "Skill_ID=121 triggerName=Skill05 coolTime=9", "Skill_ID=122 triggerName=Skill06 coolTime=9",
            "Skill_ID=7671 triggerName=Skill01 castingTime=0.5 NextSkillID=7672", "Skill_ID=7672 triggerName=ACombo01 castingTime=0.5 noTracing=1",
            "Skill_ID=7681 triggerName=Skill01 castingTime=5",
            "Skill_ID=7625 triggerName=Skill01 castingTime=1 coolTime=2 Summon_ID=1");
        // Called by the boss's skill 7625: two more of the harmless row 760, between 2 and 3 away
        // from it, which die by themselves after 20.
        TableRows.Set<Summon>("ID=1 SummonID=760 SummonCount=2 SummonPositionType=SummonerPosition RadiusMin=2 RadiusMax=3 NaturalDeathTime=20");
        // Tests let these times pass. None is so short that a busy machine could use it up.
        TableRows.Set<TBL.PlayerSkill.Skill>(
            "PlayerSkillID=101 PlayerSkillFamilyID=101 SkillLinkCount=1 ClassType=Varnoth SkillUseType=Normal",
            "PlayerSkillID=104 PlayerSkillFamilyID=104 SkillLinkCount=1 ClassType=Varnoth SkillUseType=Normal",
            "PlayerSkillID=111 PlayerSkillFamilyID=111 SkillLinkCount=1 ClassType=Varnoth SkillUseType=Call CheckTime01=10 CheckTime02=20",
            "PlayerSkillID=112 PlayerSkillFamilyID=111 SkillLinkCount=2 ClassType=Varnoth SkillUseType=Call CheckTime01=10 CheckTime02=20",
            "PlayerSkillID=121 PlayerSkillFamilyID=121 SkillLinkCount=1 ClassType=Varnoth SkillUseType=Charging CheckTime01=10",
            "PlayerSkillID=122 PlayerSkillFamilyID=121 SkillLinkCount=2 ClassType=Varnoth SkillUseType=Charging CheckTime01=20 CheckTime02=20",
            "PlayerSkillID=201 PlayerSkillFamilyID=201 SkillLinkCount=1 ClassType=Quenlor SkillUseType=Normal");
        // Ties each player skill to the SkillInfo row of the same number at level 1. Only 101 has
        // an enchantment.
        TableRows.Set<Info>(
            "Index=1 PlayerSkillID=101 TriggerSkillID=101 Level=1 SkillEnchantApplyType=AttackPower ApplyTypeValue=1", "Index=2 PlayerSkillID=104 TriggerSkillID=104 Level=1",
            "Index=3 PlayerSkillID=111 TriggerSkillID=111 Level=1", "Index=4 PlayerSkillID=112 TriggerSkillID=112 Level=1",
            "Index=5 PlayerSkillID=121 TriggerSkillID=121 Level=1", "Index=6 PlayerSkillID=122 TriggerSkillID=122 Level=1");
        TableRows.Set<TBL.PlayerPassive.Info>("Index=1 PassiveID=9 Level=1 ClassType=Varnoth PassiveOpenSkillType=Evade StatType=Evade_Point_Regen_Ratio StatValue=0.05");
        // One evade takes 60 of at most 100 points and leaves 40, so a second one has to wait
        // until 20 have come back.
        TableRows.Set<EvadeInfo>("ClassType=Varnoth UseEvadePoint=60 MaxEvadePoint=100");
        // The first is the player's Push: a strong shove that is soon over. The second is the
        // spinner's: hardly any shove, 0.1, but a knock-down with a time of 8.
        TableRows.Set<Reaction>(
            "Reaction_ID=1 knockBackPower=6 knockBackMotionType=KnockBack knockBackPowerTime=0.5 knockBackDamping=12 knockBackProb=1",
            "Reaction_ID=2 knockBackPower=0.1 knockBackMotionType=KnockDown knockBackPowerTime=8 knockBackDamping=12 knockBackProb=1");
        // Groups 2 and 3 are laid on by attacks, group 4 comes from skill 104 and from the
        // quick-time event, and the constant PLAYER_INVINCIBLE_BUFF_ID names buff 1. The effects
        // of the drinks go in with the same call, because Drinks.SetRows sets no buffs itself.
        // Keep Stun in whole seconds: a fraction would be written with the decimal sign of the
        // current culture.
        TableRows.Set<BuffInfo>([
            "ID=1 GroupID=1 BuffType=ActiveBuff ActiveBuffType=Invincible lifeTime=5 probability=1 maxStackCount=1",
            "ID=2 GroupID=2 BuffType=ActiveDeBuff ActiveBuffType=Taunt lifeTime=4 probability=1 maxStackCount=1",
            $"ID=3 GroupID=3 BuffType=ActiveDeBuff ActiveBuffType=Stun lifeTime={Stun.TotalSeconds} probability=1 maxStackCount=1",
            "ID=4 GroupID=4 BuffType=StatBuff StatType=Max_Hp_Ratio StatValue=0.5 lifeTime=5 probability=1 maxStackCount=1",
            .. Drinks.Effects]);
        TableRows.Set<TBL.ConstTable.Const>(["ID=PLAYER_INVINCIBLE_BUFF_ID Value=1", "ID=REVIVAL_INVINCIBLE_BUFF_TIME Value=5", "ID=HEALTHPOTION_COOLTIME Value=8", "ID=FRIEND_AUTO_CANCEL_TIME Value=72", .. Goods.Constants]);
        // The boss goes from phase 1 to phase 2 and the examiner from phase 1 to phase 3, each by
        // its own transition group.
        TableRows.Set<AiInfo>("Ai_ID=1 battlePhase_Info=1|2 phaseTransition_Info=1", "Ai_ID=3 battlePhase_Info=1|3 phaseTransition_Info=2");
        TableRows.Set<TBL.QTEEvent.QTEEvent>("Index=1 EventTime=3 BuffGroupID=4 DropID=9");
        // Belongs to the spark by Ai_ID=2, and its ApplyID=1 matches AttackApplyID=1 of attack
        // 7651.
        TableRows.Set<DeathAttackInfo>("Ai_ID=2 ApplyID=1 ApplyTime=3 AttackPower=70");
        TableRows.Set<BattlePhaseInfo>("BattlePhase_ID=1 phaseAttack_Info=7621", "BattlePhase_ID=2 phaseSkill_Info=7625", "BattlePhase_ID=3 QTEEventID=1 phaseAttack_Info=7621");
        TableRows.Set<BattleConditionInfoGroup>("BattleConditionInfoGroup_ID=1 battleCondition_Info=1", "BattleConditionInfoGroup_ID=2 battleCondition_Info=2");
        // The boss changes phase at half its health or below, so exactly 0.5 counts. The examiner
        // changes at the first loss: 1 is not less than 1, but 0.99 is.
        TableRows.Set<BattleConditionInfo>("BattleCondition_ID=1 conditionType=HealthPointRatio compareType=LessEqual compareValue=0.5", "BattleCondition_ID=2 conditionType=HealthPointRatio compareType=Less compareValue=1");
        // The price rises with the count: 5 for the first revival, 15 for the second.
        TableRows.Set<FieldRevivalCostInfo>("RevivalID=1 CashReviveCount=1 NormalFieldCash=5", "RevivalID=2 CashReviveCount=2 NormalFieldCash=15");
        TableRows.Set<Revival>("RevivalID=1 NeedTime=1 PlayHP=0.5");
    }

    /// <summary>
    /// Leaves _active at its default, unlike the props and the trigger box, which set it.
    /// </summary>
    private static LDSpawnObject Place(int id, int row, Vector3 place) => new() { _networkSceneID = id, _objectType = eObjectType.MONSTER, _tblID = row, _position = place };
}
