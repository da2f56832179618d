using MultiGame;

namespace Game;

// What battles differ in when they begin.
public partial class BattleGameManager
{
    /// <summary>How far players and their helpers notice enemies; 0 leaves it to their class.</summary>
    protected virtual float SightOfPlayers => 0;

    public override Commander? CreateCharacterSync(NetCharacter peer)
    {
        var character = base.CreateCharacterSync(peer);
        if (SightOfPlayers > 0 && character is { IsMonster: false, PlayerControlInfo: { } control }) control.recognizeMaxDistance = SightOfPlayers;
        return character;
    }
}
