namespace Engine.Tests;

internal static class Pictures
{
    /// <summary>One red pixel as a PNG file.</summary>
    public static byte[] RedDot { get; } = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGP4z8AAAAMBAQDJ/pLvAAAAAElFTkSuQmCC");
}
