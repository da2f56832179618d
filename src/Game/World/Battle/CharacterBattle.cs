using MultiGame;

namespace Game;

/// <summary>How a character fights: its health, skills, attacks, buffs, targets, its fall and its rise.</summary>
public partial class CharacterBattle : CharacterModule
{
    public List<Skill> skills { get; } = [];

    public List<Attack> attacks { get; } = [];

    /// <summary>Which stroke of the chain comes next.</summary>
    public int comboNum, comboIndex;

    /// <summary>The buffs on the character, oldest first.</summary>
    public List<KeyValuePair<BuffInfo, Buff>> BuffList { get; } = [];

    /// <summary>The skill whose use the server is checking.</summary>
    public Skill? verifyingSkill;

    /// <summary>The skill that plays.</summary>
    public Skill? currentSkill { get; private set; }

    public bool ShowBuffEffect { get; set; } = true;

    public bool IsTargetPossible { get; set; } = true;

    public bool IsInvincible { get; set; }

    public bool IsBanAttack { get; set; }

    public List<int> BanSkillIndex { get; } = [];

    public bool IsChanneling { get; set; }

    public bool IsKnockBackState { get; set; }

    public bool useKnockBackRotating = true;
    public bool useKnockBackReaction;
    public bool isKnockBackImmune;
    public bool isHitMotionImmune;
    public bool IsOffensive;
    public bool UseHitEffectAnchor;
    public float ActiveRange;
    public float WanderRange = 10;
    public float SearchRange = 10;
    public float AttackScale = 1;
    public float attackInterval;

    /// <summary>How close a helper must come.</summary>
    public float reviveDistance = 2;

    /// <summary>Seconds that a helper needs, or still needs.</summary>
    public float reviveHelpTime;

    public short reviveCount;

    public int nTakeDamage;

    public Commander? HelperCommand { get; set; }

    public Commander? SkillTargetCharacter { get; set; }

    public int AttackMotionStateRefCount { get; set; }

    public int MotionLayer { get; set; }
}
