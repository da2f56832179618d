/*
 * Compiles a small world and reads its map pictures back as pixels. The constructor writes tables,
 * models, a prefab and a scene; each test changes some of them, calls Compile and then looks at
 * the problems or at colours. Compile must come before any look at a picture, as the helpers read
 * the compiled files.
 */
using StbImageSharp;

namespace ContentCompiler.Tests;

public sealed class SceneMapTests : ContentFolders
{
    /// <summary>
    /// The first tile is centred at 92, -8 and each is 4 wide, so the lawn covers x 90 to 110 and z
    /// -10 to 10, just the walkable area.
    /// </summary>
    private const string Scene = """
        <scene>
          <o name="Level"><Level/></o>
          <o name="Air"><SceneSettings walkableFrom="90 0 -10" walkableTo="110 4 10"/></o>
          <o name="Lawn"><Transform pos="92 0 -8"/><Tiles tile="@Models/Lawn" columns="5" rows="5"/></o>
          <o name="Yard">
            <Transform pos="100 0 0" rotation="0 90 0"/>
            <o use="@Prefabs/Home"><Transform pos="-5 0 5"/></o>
            <o use="@Prefabs/Home" active="false"/>
          </o>
        </scene>
        """;

    public SceneMapTests()
    {
        Put("World/PathInfoTable.AreaPath.tsv", "Path_ID\tScenePath\n101\tGreen\n");
        // Path_ID 101 ties this map to the scene Green. It is 40 wide about x 100, so it runs from
        // 80 to 120.
        Put("World/ReferenceLevelTable.ReferenceTable.tsv", "ID\tPath_ID\tMinimapBG\tMinimapSizeX\tMinimapSizeZ\tMinimapCenterX\n1\t101\tMaps/Lawn\t40\t20\t100\n");
        Put("World/PathInfoTable.FootstepPath.tsv", "ID\tGroundColor\tFootStepSoundPath\n1\t40C040\tSounds/Soft\n2\tC08040\tSounds/Loud\n");
        Put("Models/Lanternreach.palette.xml", """<Palette><Color name="red" rgb="#FF0000"/><Color name="green" rgb="#00FF00"/></Palette>""");
        Put("Models/Painted.material.xml", """<Material shader="Lit"/>""");
        Put("Models/Lawn.model.xml", Box("4 0.2 4", "green"));
        Put("Models/Hut.model.xml", Box("3 6 3", "red"));
        Put("Prefabs/Home.xml", """<o use="@Models/Hut"/>""");
        Put("Scenes/Green.xml", Scene);
    }

    [Fact]
    public void TheMapShowsFromAboveWhatStandsInTheSceneAndFollowsItsModels()
    {
        Assert.DoesNotContain(Compile(), problem => problem.File.StartsWith("Scenes") || problem.File.StartsWith("Models"));
        // Yard's quarter turn brings the home at -5, 5 to 105, 5; unturned it would hide the lawn
        // at 95, 5. The inactive home would stand at 100, 0, and 115, 0 lies beyond the lawn.
        Assert.Equal(["red", "green", "green", "green", "blue"], [ColorAt(105, 5), ColorAt(95, 5), ColorAt(105, -5), ColorAt(100, 0), ColorAt(115, 0)]);

        // Only the model changes, so a new colour shows that the map is made again for an
        // unchanged scene.
        Put("Models/Hut.model.xml", Box("3 6.5 3", "green"));
        Compile();
        Assert.Equal("green", ColorAt(105, 5));
    }

    [Fact]
    public void GroundBeyondTheMapIsTold()
    {
        Put("Scenes/Green.xml", Scene.Replace("110 4 10", "110 4 12"));
        Assert.Contains(Compile(), problem => problem.File == "Scenes/Green.xml" && problem.Message.Contains("beyond the map"));
    }

    [Fact]
    public void StepsAreToldByTheHighestGroundThatHasASound()
    {
        Put("Models/Lawn.model.xml", Box("4 0.2 4", "green").Replace("<Model", """<Model steps="Soft" """));
        Put("Models/Deck.model.xml", Box("4 0.6 4", "red").Replace("<Model", """<Model steps="Loud" """));
        // The deck covers z 6 to 10 and is higher than the lawn, so 92, 8 is loud while 92, 5 is
        // still lawn.
        Put("Scenes/Green.xml", Scene.Replace("""<o name="Yard">""", """<o use="@Models/Deck"><Transform pos="92 0 8"/></o><o name="Yard">"""));
        Compile();

        var picture = ImageResult.FromMemory(File.ReadAllBytes(Compiled("scenes/green_ground.png")), ColorComponents.RedGreenBlue);
        Assert.Equal(["40C040", "C08040", "40C040", "000000"], [SoundAt(105, 5), SoundAt(92, 8), SoundAt(92, 5), SoundAt(115, 0)]);

        // The hut at 105, 5 has no sound. The picture is a square, whatever the area's shape.
        string SoundAt(float x, float z) =>
            Convert.ToHexString(picture.Data, ((int)((10 - z) / 20 * picture.Height) * picture.Width + (int)((x - 80) / 40 * picture.Width)) * 3, 3);
    }

    private static string Box(string size, string color) => $"""<Model><Part name="Shape"><Box size="{size}" color="{color}"/></Part></Model>""";

    /// <summary>The strongest part of the colour over a place of the world.</summary>
    private string ColorAt(float x, float z)
    {
        var picture = ImageResult.FromMemory(File.ReadAllBytes(Compiled("maps/lawn.jpg")), ColorComponents.RedGreenBlue);
        // The row is cut to a whole number before it is multiplied by the width; otherwise the
        // index would land in the middle of some row.
        var at = ((int)((20 - z) / 40 * picture.Height) * picture.Width + (int)((x - 80) / 40 * picture.Width)) * 3;
        // JPEG does not keep exact colours, so only the strongest channel is compared.
        return ((string[])["red", "green", "blue"]).Index().MaxBy(part => picture.Data[at + part.Index]).Item;
    }
}
