/*
 * Fills the lists in the example templates with made-up records. All maps the name of a template
 * to the method that fills it, and a template without an entry is shown as it is. Those methods
 * mostly call Repeat, which copies the one item in the template and passes each copy with its
 * index to a callback. The callback sets texts and sprites by path through Write and Icon, and
 * both also make their target visible. Contents are derived from the index, so the examples look
 * the same on each run.
 */
using System.Globalization;
using Engine;
using Engine.Text;
using Engine.UI;
using Game;
using Maths;

namespace Gallery.Examples;

/// <summary>Fills the lists of the examples, as a feature fills them from its records.</summary>
internal static class Lists
{
    /// <summary>
    /// The keys must match the file names of the templates, including case. The popup has the
    /// mailbox beneath it, so its entry fills the child Below by the same method.
    /// </summary>
    public static readonly Dictionary<string, Action<Rect>> All = new()
    {
        ["bag"] = FillBag,
        ["shop"] = FillShop,
        ["mailbox"] = FillMailbox,
        ["ranking"] = FillRanking,
        ["guilds"] = FillGuilds,
        ["popup"] = page => FillMailbox((Rect)page.Find("Below")!),
        ["chat"] = FillChat,
    };

    /// <summary>
    /// The names, the guilds and the six classes repeat at different lengths, so a name that
    /// returns gets another guild: player 0 is Wren of Night Watch, player 12 is Wren of Ferrymen.
    /// </summary>
    private static readonly string[] s_names = ["Wren", "Maud Tallow", "Kestrel of the Eastern Pier", "Bert", "Anselm", "Juniper", "Old Corin", "Lantern", "Isolde", "Tobb", "Saltmarsh", "Quill"];

    private static readonly string[] s_guilds = ["Night Watch", "The Tollkeepers", "Keepers of the Eastern Lighthouse", "Salt and Rope", "Ferrymen", "Wick and Oil", "Harbour Bells", "Last Lamp"];

    /// <summary>
    /// The bag wraps around this list, but the mailbox indexes it directly, so it needs at least as
    /// many entries as there are letters.
    /// </summary>
    private static readonly string[] s_equipment =
    [
        "Icon_Weapon_Varnoth01", "Icon_Armour_Quenlor02", "Icon_Ring01", "Icon_Shoes01", "Icon_Weapon_Kesso03", "Icon_Gloves01", "Icon_Necklace01",
        "Icon_Armour_Tovira01", "Icon_Belt01", "Icon_Weapon_Nimsa02", "Icon_Earrings01",
    ];

    private static void FillBag(Rect bag) => Repeat(bag, "Panel/Content/Slots/Viewport/Content/Slot", 100, (slot, i) =>
    {
        // Slots 86 to 99 are left as the template has them, which gives the bag some empty places.
        if (i >= 86) return;
        // Slots 0, 1, 2 and 3 get the grades 1, 6, 4 and 2. As 5 and 7 have no common factor, all
        // seven grades come up before one repeats.
        var grade = 1 + i * 5 % 7;
        Icon(slot, "Grade", "AT_Common:Cell_" + grade);
        if (i % 3 == 2)
        {
            Icon(slot, "Icon", "AT_Items:Icon_Gem_Red0" + (1 + i % 3));
            Write(slot, "Count", $"{1 + i * i * 7:n0}");
        }
        else
        {
            Icon(slot, "Icon", "AT_Items:" + s_equipment[i % s_equipment.Length]);
            // Slots divisible by four show no enchantment. These include all multiples of 16, so
            // "+0" cannot appear; slot 18 shows "+2".
            if (i % 4 > 0) Write(slot, "Enchant", "+" + i % 16);
        }
        // Marks are only switched on here, so the template has to hold them switched off.
        string[] marks = i switch { 0 => ["Worn", "Gems"], 1 => ["Better"], 3 => ["OtherClass"], 4 => ["Locked", "Worn"], 6 => ["NotTradeable"], 7 => ["Better", "Gems"], 9 => ["Selected"], 13 => ["Dot"], _ => [] };
        foreach (var mark in marks) Show(slot, mark);
    });

    private static void FillShop(Rect page)
    {
        (string Name, string Icon, int Price, string Badge, string Limit)[] goods =
        [
            ("Basket of potions", "Icon_Shop_Basket01", 1200, "New", "2 / 5 today"),
            ("Storm glass of the eastern pier", "Icon_Stone_Glass", 480, "-20 %", ""),
            ("Growth package", "Icon_Shop_Growth", 15000, "", "1 / 1 this week"),
            ("Ferry ticket", "Icon_Ticket_Ferry", 90, "", ""),
            ("Harbour breakfast", "Icon_Shop_Breakfast", 0, "", "1 / 1 today"),
            ("Lamp of the watch", "Icon_Shop_Lamp", 2400, "", ""),
            ("Bag of gold", "Icon_Shop_Gold02", 300, "", ""),
            ("Festive clothes", "Icon_Costume01", 125000, "New", ""),
        ];
        Repeat(page, "Body/Content/Goods/Viewport/Content/Card", goods.Length, (card, i) =>
        {
            var (name, icon, price, badge, limit) = goods[i];
            Write(card, "Name", name);
            Icon(card, "Picture/Icon", "AT_Items:" + icon);
            if (badge.Length > 0) Write(card, "Picture/Badge/Label", badge);
            if (i == 1) card.Find("Picture/Badge")!.Owner.GetComponent<Image>()!.Color = Palette.Danger;
            // Set both ways, since a card without a badge skips the label above and must not show
            // the template's badge.
            card.Find("Picture/Badge")!.Owner.SetActive(badge.Length > 0);
            card.Find("Picture/Left")!.Owner.SetActive(i is 1 or 7);
            Write(card, "Limit", limit);
            Write(card, "BtnBuy/Label", price == 0 ? "Free" : $"{price:n0}");
            card.Find("BtnBuy/Icon")!.Owner.SetActive(price > 0);
            // The old price fits the badge: 600 less 20 % is the 480 in the record.
            if (i == 1) Write(card, "BtnBuy/Old", "600");
            if (i == 4) card.Owner.GetComponent<Button>()!.Interactable = false;
        });
    }

    private static void FillMailbox(Rect window)
    {
        (string Title, string From)[] letters =
        [
            ("The harbour master thanks you", "Osk Brannick"), ("You were away while the tide turned, and this is what it left on the quay for you", "Lanternreach"),
            ("Sold at the market", "Market"), ("Welcome to the guild", "Keepers of the Eastern Lighthouse"), ("A lamp for the night", "Maud Tallow"), ("Reward of the season", "Honour Battle"),
        ];
        Repeat(window, "Box/Content/Letters/Viewport/Content/Letter", letters.Length, (row, i) =>
        {
            Write(row, "Texts/Title", letters[i].Title);
            Write(row, "Texts/Note", letters[i].From);
            // The first letter is chosen and the next two carry a dot. For the rest this activates
            // Texts, the parent of the title and note, so they get no mark.
            Show(row, i == 0 ? "Chosen" : i < 3 ? "Dot" : "Texts");
            Write(row, "Right/Left/Time", i < 2 ? "23 h" : "6 days");
            Icon(row, "Right/Gift/Grade", "AT_Common:Cell_" + (i % 5 + 1));
            Icon(row, "Right/Gift/Icon", "AT_Items:" + s_equipment[i]);
            // What follows concerns the fifth letter alone: its gift is marked and its claim
            // button disabled.
            if (i != 4) return;
            Show(row, "Right/Gift/Got");
            row.Find("Right/BtnClaim")!.Owner.GetComponent<Button>()!.Interactable = false;
        });
    }

    private static void FillRanking(Rect page)
    {
        Repeat(page, "Body/Content/Players/Viewport/Content/Player", 20, (row, i) => FillPlayer(row, i, i + 1));
        // The separate own row takes its person from index 3, who is Bert, but gets a rank far
        // below the twenty listed. This is why player and rank are two parameters.
        FillPlayer((Rect)page.Find("Body/Content/Own")!, 3, 1284);
    }

    private static void FillPlayer(Rect row, int player, int rank)
    {
        string[] classes = ["Varnoth", "Quenlor", "Ashvel", "Nimsa", "Tovira", "Kesso"];
        Write(row, "Rank", $"{rank}");
        Icon(row, "Face/Class", "AT_HUD:Icon_Class_" + classes[player % 6]);
        Write(row, "Face/Level/Label", $"{60 - player}");
        row.Find("Face/Online")!.Owner.SetActive(player % 3 != 1);
        Write(row, "Texts/Name", s_names[player % s_names.Length]);
        Write(row, "Texts/Guild", s_guilds[player % s_guilds.Length]);
        // Falls as the index rises, so the power agrees with the rank. The division drops the
        // remainder: index 0 has 1,284,500 and index 2 has 428,166.
        Write(row, "Power/Value", $"{1284500 / (player + 1):n0}");
    }

    private static void FillGuilds(Rect window) => Repeat(window, "Box/Content/Guilds/Viewport/Content/Guild", s_guilds.Length, (row, i) =>
    {
        Write(row, "Texts/Title", s_guilds[i]);
        Write(row, "Texts/Note", i == 2 ? "We light the lamps of the whole coast every evening, and whoever carries oil is welcome" : "Everybody is welcome");
        // Runs from 48 for the first guild down to 13 for the eighth; a list of more than ten
        // guilds would go below zero.
        Write(row, "Right/Members", $"{48 - i * 5} / 50");
    });

    private static void FillChat(Rect panel)
    {
        (string Channel, string Color, string Text)[] lines =
        [
            ("Zone", "text", "Wren: Who comes to the salt flats?"), ("Guild", "good", "Maud Tallow: The lamps of the northern wall need oil before the storm, and I have only two hands."),
            ("Party", "sky", "Bert: Ready."), ("Whisper", "violet", "Kestrel of the Eastern Pier: Do you still sell that storm glass?"), ("News", "gold", "The tide turns in ten minutes."),
        ];
        Repeat(panel, "Panel/Content/Lines/Viewport/Content/Line", 14, (line, i) =>
        {
            var (channel, color, text) = lines[i % lines.Length];
            Write(line, "Channel/Label", channel);
            line.Find("Channel")!.Owner.GetComponent<Image>()!.Color = ColorNames.All[color];
            Write(line, "Text", text);
        });
    }

    /// <summary>Makes so many of what the template has once.</summary>
    private static void Repeat(Rect root, string path, int count, Action<Rect, int> fill)
    {
        var first = root.Find(path)!;
        // The copies are made and filled before the first item is, so that each starts from the
        // untouched template. Otherwise the marks of item 0 would be copied to all the others, as
        // the callbacks often switch things on without switching them off. The first item is
        // filled even when the count is zero.
        for (var i = 1; i < count; i++) fill((Rect)first.Owner.Copy(first.Parent).Transform, i);
        fill((Rect)first, 0);
    }

    private static void Show(Rect root, string path) => root.Find(path)!.Owner.SetActive(true);

    private static void Write(Rect root, string path, string text)
    {
        // The path must lead to an object with a text, or this throws. Show activates that object
        // alone, so an inactive parent still hides it.
        root.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text = text;
        Show(root, path);
    }

    private static void Icon(Rect root, string path, string sprite)
    {
        root.Find(path)!.Owner.GetComponent<Image>()!.Sprite = Assets.Load<Sprite>("UI_New/Atlas/" + sprite);
        Show(root, path);
    }
}
