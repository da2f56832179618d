namespace Engine;

/// <summary>Where a clip's targets stand among the posed bones of one animator; −1 for those that it has not.</summary>
internal sealed record ClipMap(int[] Turned, int[] Moved, int[] Scaled);
