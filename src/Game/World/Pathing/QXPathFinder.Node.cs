using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    /// <summary>A node of the present zone. What a search notes on it counts for that search only.</summary>
    private sealed class Node(string id, Vector3 position)
    {
        private static uint s_search;

        private uint _searchOfVisit;
        private uint _searchOfDistance;

        public string Id => id;

        public Vector3 Position => position;

        public List<NodeLink> Links { get; } = [];

        /// <summary>The node before this one on the best way so far.</summary>
        public Node? Previous { get; set; }

        public bool Visited
        {
            get => field && _searchOfVisit == s_search;
            set => (field, _searchOfVisit) = (value, s_search);
        }

        /// <summary>How far it is from the start, as far as the search knows.</summary>
        public float Distance
        {
            get => _searchOfDistance == s_search ? field : float.MaxValue;
            set => (field, _searchOfDistance) = (value, s_search);
        }

        public static void BeginSearch() => s_search++;
    }
}
