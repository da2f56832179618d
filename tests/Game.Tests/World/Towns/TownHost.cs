/*
 * Opens the tables of a content folder and finishes reading the meadow's before a test's body
 * runs; Enter then logs in offline and has to come before Own, which looks up the current level's
 * player at each use.
 */
using Game.Tests.World.Commanders;

namespace Game.Tests.World.Towns;

/// <summary>A player whom the client's own servers lead into a town.</summary>
public abstract class TownHost : GameHost
{
    protected TownHost(string content) : base(content)
    {
        Data.GameTables.Open(content, FramesUntil);
        Finish(Meadow.ReadTables());
    }

    protected static Level Town => Level.Instance;

    protected static Player Own => Town.CommanderMgr!.m_spPlayer!;

    protected static int Zone => Global.GameManager.IngameSetting.IngameID;

    protected void Enter()
    {
        Finish(OfflineLogin.Enter());
        Assert.True(OfflineLogin.IsInTown);
    }
}
