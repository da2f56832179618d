/*
 * Carries the outcome as an eGameResult, the one field it adds to LDOperateBase.
 */
using Shared;

namespace LevelDesign;

/// <summary>Ends the game.</summary>
[Wire(0x5297F661)]
public partial class LDOperateGameEnd : LDOperateBase
{
    public eGameResult _gameResult;
}
