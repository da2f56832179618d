namespace Const;

/// <summary>Objects below the model of a character.</summary>
public static class Interaction
{
    public const string ATTACK_COLLIDER_GO = "#ATTACK";
    public const string EFFECT_TRANSFORM_GO = "#EFFECT";
    public const string ACTOR_CAMERA_TRANSFORM_GO = "#CAMERA";
    public const string SHADOW_GO = "#SHADOW";
}
