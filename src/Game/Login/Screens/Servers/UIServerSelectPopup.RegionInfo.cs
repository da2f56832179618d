using TBL.ServerList;

namespace Game;

public sealed partial class UIServerSelectPopup
{
    /// <summary>A server in the list.</summary>
    /// <param name="_tblData">None for a server that the tables do not know.</param>
    private sealed record RegionInfo(Region _region, ServerList? _tblData)
    {
        public Transform? _slot { get; set; }

        /// <summary>Servers without a place of their own come last.</summary>
        public int Order => _tblData?.SortOrder ?? int.MaxValue;

        public string Name => _tblData is null ? $"{_region.region_index}" : UIExtension.TextExtension.GetText(_tblData.NameDesc);
    }
}
