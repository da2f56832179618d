namespace Game;

public partial class BattleNetworkManager
{
    /// <summary>Tells others how high a character flies.</summary>
    public void SendAirBorneHeight(Commander character, float positionY) => Unbuilt.Tell();
}
