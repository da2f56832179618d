namespace Game;

/// <summary>The colours of the two sides, as the player sees them.</summary>
internal static class MineWarColors
{
    public static readonly Color Ours = Color.FromBytes(118, 167, 201), Theirs = Color.FromBytes(231, 52, 52), Own = Color.FromBytes(0, 255, 0);

    public static Color Of(eTeamType team) => team == OwnPlayer.Current?.characterTeam ? Ours : Theirs;
}
