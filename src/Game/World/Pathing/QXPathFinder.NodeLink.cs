using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    /// <summary>The straight way between two nodes.</summary>
    private sealed class NodeLink(Node node1, Node node2)
    {
        private readonly Vector3 _normal = (node2.Position - node1.Position).Unit();

        public float Length { get; } = Vector3.Distance(node1.Position, node2.Position);

        public bool HasNode(Node node) => node == node1 || node == node2;

        /// <summary>The other end.</summary>
        public Node? GetLinkNode(Node node) => node == node1 ? node2 : node == node2 ? node1 : null;

        /// <summary>The end that is nearer to a place.</summary>
        public Node NearerEnd(Vector3 place) =>
            Vector3.Distance(node1.Position, place) < Vector3.Distance(node2.Position, place) ? node1 : node2;

        public LinkPlace GetClosestPosition(Vector3 place)
        {
            var along = Vector3.Dot(place - node1.Position, _normal);
            if (along <= 0) return new LinkPlace(this, node1.Position, node1);
            if (along >= Length) return new LinkPlace(this, node2.Position, node2);
            return new LinkPlace(this, node1.Position + _normal * along, null);
        }
    }

    /// <summary>A place on a link, and the node there if it is one of the ends.</summary>
    private readonly record struct LinkPlace(NodeLink Link, Vector3 Position, Node? Node);
}
