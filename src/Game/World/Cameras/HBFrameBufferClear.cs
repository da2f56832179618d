namespace Game;

/// <summary>Marks a scene whose picture is cleared by its camera; nothing is left to do here.</summary>
[Waiting("For scenes; none needs it yet.")]
public partial class HBFrameBufferClear : Component
{
    public static void UpdateGameManager() { }
}
