namespace Game.Tests.World.Commanders;

/// <summary>A meadow with the shipped content, for tests of those who walk on it.</summary>
public abstract class CharacterHost : GameHost
{
    protected CharacterHost() : base(ShippedContent)
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
    }

    public override void Dispose()
    {
        Global.ObjectManager.AllDestroy();
        Global.IsInGame = false;
        base.Dispose();
    }
}
