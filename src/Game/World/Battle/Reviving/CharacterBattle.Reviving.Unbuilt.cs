namespace Game;

public partial class CharacterBattle
{
    public eReviveState CurrentReviveState { get; set; }

    public void Revive() => Unbuilt.Tell();

    public void SendRevive(bool isCash) => Unbuilt.Tell();

    public short GetReviveCost() => Unbuilt.Answer<short>(0);

    public bool CheckisRevivePossibility() => Unbuilt.Answer(false);
}
