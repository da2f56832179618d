namespace Game.Tests.World.Commanders;

/// <summary>A meadow with the shipped content, for tests of those who walk on it.</summary>
public abstract class CharacterHost : GameHost
{
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    protected CharacterHost() : base(s_content)
    {
        Data.GameTables.Open(s_content, FramesUntil);
        Finish(Meadow.ReadTables());
    }

    public override void Dispose()
    {
        Global.ObjectManager.AllDestroy();
        Global.IsInGame = false;
        base.Dispose();
    }
}
