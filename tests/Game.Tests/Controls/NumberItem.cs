/*
 * Keeps the integer last passed to SetInfo in Number, which stays -1 until the first call.
 */
namespace Game.Tests.Controls;

/// <summary>Remembers the number that it shows.</summary>
public sealed partial class NumberItem : BaseScrollItem
{
    public int Number { get; private set; } = -1;

    public override void SetInfo(object data, IScrollReceiver? receiver)
    {
        base.SetInfo(data, receiver);
        Number = (int)data;
    }
}
