/*
 * Answers both icon lookups with null and opens no tooltip, only calling Unbuilt.Tell, so callers
 * must cope with a missing sprite.
 */
using System.Numerics;

namespace Game;

public sealed partial class UIManager
{
    public Sprite? GetCostIconSprite(eCostType costType)
    {
        Unbuilt.Tell();
        return null;
    }

    public Sprite? GetNonCostIconSprite(eNonCostValueType nonCostType)
    {
        Unbuilt.Tell();
        return null;
    }

    public void OpenItemTooltip(Vector3 pos, eCostType costType) => Unbuilt.Tell();

    public void OpenEXPTooltip(Vector3 pos) => Unbuilt.Tell();
}
