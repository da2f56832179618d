/*
 * Notes price and purse when it is made, which Hand does before the click, and compares them with
 * the purse once the answers are in.
 */
using DB;

namespace Game.Tests.Wandering;

/// <summary>Does a press cost what its button says, and nothing more?</summary>
internal sealed class Payment(UICostButton button)
{
    private readonly (eCostType Money, long Price, long Purse) _before = (button.costType, button.costValue, RecordHost.Player.GetCostType(button.costType));

    public List<string> Ask(Wanderer player)
    {
        player.WaitForAnswers();
        // Negative after a gain, which passes.
        var paid = _before.Purse - RecordHost.Player.GetCostType(_before.Money);
        return paid <= _before.Price ? [] : [$"More is paid than was asked for\n  {paid} {_before.Money}, not {_before.Price}"];
    }
}
