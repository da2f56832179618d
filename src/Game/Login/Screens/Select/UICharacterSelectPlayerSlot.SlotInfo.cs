namespace Game;

public sealed partial class UICharacterSelectPlayerSlot
{
    /// <summary>Where the characters of a class stand, and the camera's states for them.</summary>
    [Authored]
    public sealed partial class SlotInfo
    {
        public eCharacterClassType _classType;
        public Transform _positionSlot = null!;
        public string _appearAnimStateName = "";

        /// <summary>Scrubbed from near to far.</summary>
        public string _zoomAnimStateName = "";
    }
}
