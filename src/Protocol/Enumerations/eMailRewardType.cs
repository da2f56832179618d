/// <summary>What is attached to a mail.</summary>
public enum eMailRewardType : short
{
    None = 0,
    Cost = 1,
    Item = 2,
    Title = 3,
    Guardian = 4,
}
