namespace MultiGame;

/// <summary>What the rules of messages ask of the running client about its scene. The game fills it.</summary>
public static class SceneHost
{
    /// <summary>The world that the scene belongs to.</summary>
    public static eWorldType WorldType { get; set; } = eWorldType.NONE;

    /// <summary>Who fights whom in worlds of this kind.</summary>
    public static Sides Sides { get; set; }

    /// <summary>The row of the scene, such as its zone, in the table of its world.</summary>
    public static int IngameID { get; set; }

    /// <summary>Players may fight each other here, although the world is not made for it.</summary>
    public static bool IsPvp { get; set; }

    /// <summary>The guild of the character in play, or 0.</summary>
    public static Func<GuildUid> Guild { get; set; } = () => default;

    /// <summary>The character in play, by its number in the channel.</summary>
    public static Func<NetworkSceneId> MyPlayer { get; set; } = () => -1;
}
