namespace Const;

/// <summary>Distances and times of battle.</summary>
public static class Battle
{
    public const string QTE1Cond = "KnockDown";
    public const string QTE2Cond = "Stun";
    public const string QTE3Cond = "AirBorne";
    public const float NEAR_DIST = 0.3f;
    public const float SEARCH_TARGET_MAX = 16;
    public const float AUTO_TARGET_MAX = 4;
    public const float HOMING_TARGET_MAX = 8;
    public const float DEFAULT_ATTACK_RANGE = 2.5f;

    /// <summary>Seconds after the last hit until the combo counter leaves.</summary>
    public const float RESET_COMBO_TIME = 2;
    public const float AUTOPLAY_SKILLPROP_FAIL_DELAY = 1;
}
