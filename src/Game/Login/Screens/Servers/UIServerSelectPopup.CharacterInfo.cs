namespace Game;

public sealed partial class UIServerSelectPopup
{
    /// <summary>One of the account's characters, on any server.</summary>
    private sealed record CharacterInfo(RegionInfo _regionInfo, CharacterDto _characterDto)
    {
        public Transform? _slot { get; set; }
    }
}
