namespace Game;

public partial class CharacterBattle
{
    public eReviveState CurrentReviveState { get; set; }

    public void Revive() => Unbuilt.Tell();

    public void SendRevive(bool isCash) => Unbuilt.Tell();

    public short GetReviveCost() => Unbuilt.Answer<short>(0);

    public bool CheckisRevivePossibility() => Unbuilt.Answer(false);

    /// <summary>Offers to get up, 3 seconds later, if the character still lies there.</summary>
    public void SetReviveInfo(int attackerNetworkSceneId) => Unbuilt.Tell();

    /// <param name="remainSecond">−1 when the help was broken off.</param>
    public void SetReviveHelpGaugeReset(int networkSceneId, int helperNetworkSceneId, float remainSecond) => Unbuilt.Tell();
}
