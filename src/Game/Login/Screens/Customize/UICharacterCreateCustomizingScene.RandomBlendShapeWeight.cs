namespace Game;

public sealed partial class UICharacterCreateCustomizingScene
{
    /// <summary>How far faces made by chance may go for a class.</summary>
    [Authored]
    public sealed partial class RandomBlendShapeWeight
    {
        public eCharacterClassType _classType;
        public int _minValue;
        public int _maxValue;
    }
}
