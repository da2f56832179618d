/*
 * Gives a tween's rate its sign; Toggle is handled before that multiplication.
 */
namespace Engine.Tweens;

public enum PlayDirection
{
    Reverse = -1,
    Toggle = 0,
    Forward = 1,
}
