using ConstRow = TBL.ConstTable.Const;

namespace Game;

// How long the die rests between two rolls. It goes on resting on the way into another world.
public sealed partial class ChatManager
{
    public float DiceRemainTime { get; private set; }

    /// <summary>Seconds of a whole rest.</summary>
    public float DiceCoolTime { get; private set; }

    /// <summary>A character enters the game.</summary>
    public void InitDice()
    {
        if (DiceRemainTime <= 0 && ConstRow.Map_.TryGetValue(eConstValue.RANDOM_DICE_COOLTIME, out var rest)) DiceCoolTime = (float)rest.Value;
    }

    /// <summary>The die was rolled.</summary>
    public void RefreshDiceTime()
    {
        if (ConstRow.Map_.TryGetValue(eConstValue.RANDOM_DICE_COOLTIME, out var rest)) DiceCoolTime = DiceRemainTime = (float)rest.Value;
    }

    public void UpdateDice(float deltaTime) => DiceRemainTime = MathF.Max(0, DiceRemainTime - deltaTime);
}
