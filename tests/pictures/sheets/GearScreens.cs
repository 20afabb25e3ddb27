/*
 * Opens crafting, pets and vehicles in turn on each screen and gives each choice time to appear
 * before its picture. The crafting and pet panels are looked up in the scenes just after their
 * views open. Choices are made even when Next declines the picture.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>All that can be made, kept and ridden.</summary>
sealed class GearScreens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            Player.Open(viewName.craftingView);
            App.Scenes.FindAll<RecipeDisplay>()[0].recipeParent.GoTo(5);
            App.RunFor(1);
            if (Next("crafting pet")) yield return Player.Look();

            Player.Open(viewName.petView);
            var pets = App.Scenes.FindAll<InventoryPetContainer>()[0];
            // Starts at the second pet; with one pet or none there is no picture.
            for (var i = 1; i < pets.items.Count; i++)
            {
                pets.Show(i);
                App.RunFor(3);
                if (Next("pet")) yield return Player.Look();
            }

            foreach (var vehicle in App.Scenes.FindAll<VehiclePanel>()[0].storeContent.ModuleList.Skip(1))
            {
                VehiclePanel.OpenWithFocus(vehicle.playfabItemID);
                App.RunFor(2);
                if (Next("vehicle")) yield return Player.Look();
                // Goes back to the main view before the next vehicle is opened.
                Player.Open(viewName.mainView);
            }
        }
    }
}
