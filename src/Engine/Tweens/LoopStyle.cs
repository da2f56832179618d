/*
 * Chooses what a tween does when its factor passes the end.
 */
namespace Engine.Tweens;

public enum LoopStyle
{
    Once,
    Loop,
    PingPong,
}
