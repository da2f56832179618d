using Game;

namespace AI;

/// <summary>What a monster does in one phase of a fight, and how the phase is announced.</summary>
public sealed class BattlePhase
{
    public int battlePhaseID = -1;

    /// <summary>The place among the monster's phases.</summary>
    public int index = -1;
    public float nearAttackDistance = 5;
    public int[] phaseAttacksID = [];
    public int[] phaseSkillsID = [];

    public string message = "";
    public float messageTime;
    public float messageBlinkCycle;

    /// <summary>What the countdown to its rage is called.</summary>
    public string outrageWord = "";
    public float OutrageTimeCountdown;

    public SceneObject? phaseBgmSound;
    public bool doNotMove;

    /// <summary>Nobody can aim at the monster meanwhile.</summary>
    public bool isTargetDisable;
    public int specialSkill;

    public float MaxComparisonReference { get; set; }

    /// <summary>Seconds since the phase began.</summary>
    public float ElapsedTime { get; set; }

    public static Color GetBattleTimeColor(BattleTimeColor battleTimeColor) => battleTimeColor switch
    {
        BattleTimeColor.Default => new Color(1, 0.64f, 0),
        BattleTimeColor.Red => new Color(1, 0, 0),
        BattleTimeColor.Orange => new Color(1, 1, 0),
        BattleTimeColor.Yellow => new Color(1, 0.921569f, 0.015686f),
        BattleTimeColor.Green => new Color(0, 1, 0),
        BattleTimeColor.Cyan => new Color(0, 1, 1),
        BattleTimeColor.Purple => new Color(1, 0, 1),
        BattleTimeColor.Grey => new Color(0.5f, 0.5f, 0.5f),
        BattleTimeColor.Black => Color.Black,
        _ => Color.White,
    };

    /// <summary>Begins the phase: with its message and music, and with what its rows make of the character's attacks and skills.</summary>
    public void OnEnter(Commander? owner)
    {
        ElapsedTime = 0;
        BgmSound.PlayBGM(phaseBgmSound);
        if (owner == null) return;
        if (message.Length > 0) owner.AddScreenMessageText(InGameTextMsgType.State, message, messageTime, messageBlinkCycle, clearPrevTexts: false);
        foreach (var id in phaseAttacksID)
            if (owner.Battle.FindAttack(id) is { } attack) AttackInfoHelper.ApplyAttackInfo(owner, attack.Info);
        foreach (var id in phaseSkillsID)
            if (owner.Battle.FindSkill(id) is { } skill) SkillInfoHelper.ApplySkillInfo(owner, skill.Info);
    }
}
