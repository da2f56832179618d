using MultiGame;

namespace Game;

public sealed partial class QXPartyManager
{
    /// <summary>A place in the party's room. Its number is the one by which the party names who stands there.</summary>
    public sealed class PartySlot
    {
        public NetCharacter? out_peers { get; set; }

        /// <summary>Kept free for somebody who is on his way.</summary>
        public bool isWaiting { get; set; }

        /// <summary>Milliseconds that a message to him took.</summary>
        public long pingTime { get; set; }

        /// <summary>0 for who is no player.</summary>
        public CharacterUid character_uid => out_peers is NetPlayer player ? player.CharacterUID : 0;

        public int battle_power => out_peers switch
        {
            NetPlayer player => player.CharacterInfo.BattlePower,
            NetMercenary mercenary => Utility.CalculateMercenaryBattlePower(mercenary.tblID),
            _ => 0,
        };

        public void Reset() => (out_peers, isWaiting) = (null, false);
    }
}
