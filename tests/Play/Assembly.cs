[assembly: TestFramework("Play.SideBySide", "Play.Tests")]
