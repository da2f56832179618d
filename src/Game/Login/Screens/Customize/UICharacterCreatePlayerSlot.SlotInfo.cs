namespace Game;

public sealed partial class UICharacterCreatePlayerSlot
{
    /// <summary>How a class stands at first, and the camera's state for it.</summary>
    [Authored]
    public sealed partial class SlotInfo
    {
        public eCharacterClassType _classType;

        /// <summary>Scrubbed from near to far.</summary>
        public string _zoomAnimStateName = "";

        /// <summary>Degrees.</summary>
        public float _initRotation;
    }
}
