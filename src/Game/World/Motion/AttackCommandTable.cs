namespace Game;

/// <summary>The attacks of a character, as its animator notes them down.</summary>
public sealed partial class AttackCommandTable : DataAsset
{
    public int characterID;
    public AttackCommandInfo[] commandList = [];
}
