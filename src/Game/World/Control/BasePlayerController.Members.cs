using System.Numerics;

namespace Game;

/// <summary>Lets the player walk the own character by stick and keys.</summary>
public partial class BasePlayerController : Component
{
    /// <summary>Smaller input rests; also the square of the smallest direction that walks.</summary>
    public const float input_threshold = 0.01f;

    /// <summary>Whether keys count; the stick always does.</summary>
    public bool IsEnableInput { get; set; } = true;

    /// <summary>The input of the last frame, −1 to 1 to the right and onwards.</summary>
    public Vector2 MoveInput { get; private set; }

    public virtual bool IsPressingMovingButtons => false;

    public virtual bool IsPressingActionButtons => IsPressingMovingButtons;

    /// <summary>The player does something by hand.</summary>
    public virtual bool IsControllingByUser => false;

    public virtual void OnGameStart() { }

    public virtual void OnGameOver() { }

    public virtual void Reset() { }

    public virtual void UpdateAutoBattle() { }

    /// <summary>Tells the player that the character cannot do this now.</summary>
    public void ShowDisableControlMessage() => Unbuilt.Tell();

    public void OnPressMovingTouchStick() => Unbuilt.Tell();

    public void OnReleaseMovingTouchStick() => Unbuilt.Tell();
}
