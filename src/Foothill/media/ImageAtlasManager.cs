namespace moriv.vanta.ui;

public partial class ImageAtlasManager
{
}
