namespace OutGame;

/// <summary>A banner of the shop, for players of one language.</summary>
[Wire]
public partial struct Banner
{
    public int index;
    public int language;
    public string image_url;
    public string link_url;
    public string text;
}
